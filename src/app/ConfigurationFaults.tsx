import { useEffect } from 'react';
import { ScrollView } from 'react-native';

import { loadFonts } from '@/assets/fonts';
import { configurationFaults } from '@/core/config';
import { createStyles, Typography } from '@/core/theme';
import { hideSplashScreen } from '@/platform/splashScreen';

/** Stands in the app's place when its build was set up wrongly. */
export function ConfigurationFaults() {
  const styles = useStyles();
  useEffect(() => {
    loadFonts().then(hideSplashScreen, hideSplashScreen);
  }, []);
  return (
    <ScrollView style={styles.screen} contentContainerStyle={styles.content}>
      <Typography style={styles.title} role="heading">
        This build of the app is not set up right
      </Typography>
      <Typography>
        It can’t reach the club’s services. Please install the app again from the store. If you
        build it yourself, correct these settings:
      </Typography>
      {configurationFaults().map(fault => (
        <Typography key={fault} variant="body2" style={styles.fault}>
          {fault}
        </Typography>
      ))}
    </ScrollView>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  screen: { flex: 1, backgroundColor: palette.background.value },
  content: { gap: spacing(2), padding: spacing(3), paddingTop: spacing(10) },
  title: { fontSize: 22, lineHeight: 30, fontWeight: '700', color: palette.primary.value },
  fault: { padding: spacing(2), borderRadius: 12, backgroundColor: palette.others.surface },
}));
