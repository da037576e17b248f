import { View } from 'react-native';

import { navigationStore } from '@/core/navigation';
import { translate } from '@/core/texts';
import { Button, createStyles } from '@/core/theme';

import { ProfileHeader } from './ProfileHeader';
import { SportsPicture } from './SportsPicture';

/** Invites visitors to look at the academies. */
export function AcademyNotLoggedInScreen() {
  const styles = useStyles();
  return (
    <View style={styles.screen}>
      <ProfileHeader />
      <SportsPicture size={420} />
      <Button style={styles.button} onPress={() => navigationStore.navigateTo('academies')}>
        {translate('SPORTS_WATCH_ACADEMIES')}
      </Button>
    </View>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  screen: { flex: 1, backgroundColor: palette.others.background },
  button: { width: '90%', marginTop: 'auto', marginBottom: spacing(4) },
}));
