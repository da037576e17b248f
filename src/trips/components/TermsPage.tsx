import { useState } from 'react';
import { View } from 'react-native';

import { translate } from '@/core/texts';
import { createStyles, Typography } from '@/core/theme';
import { WebPage } from '@/platform/WebPage';
import ComponentWithLoading from '@/ui/ComponentWithLoading';
import Header from '@/ui/Header';

/** Terms that the club keeps as a page of its own. */
export function TermsPage({ title, address }: { title: string; address: string }) {
  const styles = useStyles();
  const [state, setState] = useState<'loading' | 'loaded' | 'failed'>('loading');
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
            address={address}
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
