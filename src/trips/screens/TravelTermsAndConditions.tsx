import { useState } from 'react';
import { View } from 'react-native';

import { config } from '@/core/config';
import { translate } from '@/core/texts';
import { createStyles, Typography } from '@/core/theme';
import { isRTL } from '@/platform/direction';
import { WebPage } from '@/platform/WebPage';
import ComponentWithLoading from '@/ui/ComponentWithLoading';
import Header from '@/ui/Header';

import { tripReserve } from '../stores/TripReserve';

const DAY_USE = '1';

/** The folders aren't in the same order everywhere. */
const pathFor = (isDayUse: boolean): string => {
  if (!isDayUse) return `Accomodation/T&C/${isRTL ? 'AR' : 'EN'}.html`;
  return isRTL ? 'T&C/Dayuse/AR.html' : 'Dayuse/T&C/EN.html';
};

/** The terms of the kind of trip that was last opened. */
export default function TravelTermsAndConditions() {
  const styles = useStyles();
  const [state, setState] = useState<'loading' | 'loaded' | 'failed'>('loading');
  const isDayUse = String(tripReserve.opened.tripType) === DAY_USE;
  const title = translate('TERMS_AND_CONDITIONS');
  return (
    <View style={styles.screen}>
      <Header title={title} />
      {state === 'failed' ? (
        <Typography accessibilityRole="alert" textAlign="center" style={styles.failure}>
          {translate('SOME_WENT_WRONG')}
        </Typography>
      ) : (
        <View style={styles.fill}>
          <WebPage
            address={`${config.TV_URL}/UploadedImages/Travel/${pathFor(isDayUse)}`}
            title={title}
            style={styles.fill}
            onLoad={() => setState(now => (now === 'loading' ? 'loaded' : now))}
            onFail={() => setState('failed')}
          />
          {state === 'loading' && (
            <View style={styles.cover}>
              <ComponentWithLoading isLoading />
            </View>
          )}
        </View>
      )}
    </View>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  screen: { flex: 1, backgroundColor: palette.others.background },
  fill: { flex: 1 },
  cover: { position: 'absolute', top: 0, bottom: 0, start: 0, end: 0 },
  failure: { padding: spacing(4) },
}));
