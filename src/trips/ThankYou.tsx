import { useCallback } from 'react';
import { View } from 'react-native';

import { images } from '@/assets/images';
import { navigationStore } from '@/core/navigation';
import { translate } from '@/core/texts';
import { Button, createStyles, ExtendedSVG, Heading, Typography, useTheme } from '@/core/theme';
import { useScreenBackButton } from '@/ui/hooks';
import { Notice } from '@/ui/pages/Notice';

import { CartTripsHeader } from './CartTripsHeader';

interface ThankYouProps {
  title: string;
  success: string;
  /** What is still to be done. */
  note: string;
  /** Where the back key leads. */
  list: 'travelMain' | 'campusMain';
  /** Loads the member's reservations, which the next page shows. */
  load(): Promise<void>;
  goOn(): void;
}

/** The new reservation is in the list after a moment, in milliseconds; a list that takes longer isn't waited for. */
const PAUSE = 2000;

/** Thanks for a reservation, which now waits for its payment. */
export function ThankYou({ title, success, note, list, load, goOn }: ThankYouProps) {
  const styles = useStyles();
  const { palette } = useTheme();

  useScreenBackButton(
    useCallback(() => {
      navigationStore.resetTo(list);
      return true;
    }, [list]),
  );

  const press = async () => {
    const isStillHere = navigationStore.rememberPlace();
    void load();
    await new Promise(resolve => setTimeout(resolve, PAUSE));
    if (isStillHere()) goOn();
  };

  return (
    <View style={styles.screen}>
      <CartTripsHeader title={title} />
      <Notice>
        <ExtendedSVG
          svgFile={images.shared.passwordChangedIcon}
          color={palette.primary.value}
          width={180}
          height={180}
        />
        <Heading>{translate('THANK_YOU')}</Heading>
        <Typography textAlign="center">{success}</Typography>
      </Notice>
      <View style={styles.foot}>
        {!!note && (
          <View style={styles.warning}>
            <ExtendedSVG
              svgFile={images.shared.infoIcon}
              color={palette.others.primaryInk}
              width={20}
              height={20}
            />
            <Typography variant="body2" style={styles.words}>
              {note}
            </Typography>
          </View>
        )}
        <Button size="block" onPress={press}>
          {translate('CONTINUE')}
        </Button>
      </View>
    </View>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  screen: { flex: 1, backgroundColor: palette.others.background },
  foot: { gap: spacing(3), padding: spacing(3) },
  warning: { flexDirection: 'row', gap: spacing(1) },
  words: { flex: 1 },
}));
