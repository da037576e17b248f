import { View } from 'react-native';

import { useHasScreen } from '@/core/hooks';
import { navigationStore } from '@/core/navigation';
import { translate } from '@/core/texts';
import { Button, createStyles } from '@/core/theme';

import { ProfileHeader } from './ProfileHeader';
import { SportsPicture } from './SportsPicture';

/** Invites visitors to look at the academies. */
export function AcademyNotLoggedInScreen() {
  const styles = useStyles();
  const hasScreen = useHasScreen();
  return (
    <View style={styles.screen}>
      <ProfileHeader />
      <SportsPicture size={420} />
      {hasScreen('academies') && (
        <Button style={styles.button} onPress={() => navigationStore.openRoute('academies')}>
          {translate('SPORTS_WATCH_ACADEMIES')}
        </Button>
      )}
    </View>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  screen: { flex: 1, backgroundColor: palette.others.background },
  button: { width: '90%', marginTop: 'auto', marginBottom: spacing(4) },
}));
