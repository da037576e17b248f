import { ScrollView, View } from 'react-native';

import { translate } from '@/core/texts';
import { createStyles, Heading, Typography } from '@/core/theme';

import { AddSportButton } from './AddSportButton';
import { ProfileHeader } from './ProfileHeader';
import { SportsPicture } from './SportsPicture';

/** Welcomes a member of whose family nobody trains yet. */
export function WelcomePageComponent() {
  const styles = useStyles();
  return (
    <View style={styles.screen}>
      <ProfileHeader />
      <ScrollView contentContainerStyle={styles.content}>
        <SportsPicture size={474} />
        <Heading>{translate('SPORTS_ADD_SPORT_INTRO_HEADER')}</Heading>
        <Typography textAlign="center" style={styles.text}>
          {translate('SPORTS_ADD_SPORT_INTRO_SUBTITLE')}
        </Typography>
        <AddSportButton style={styles.add} />
      </ScrollView>
    </View>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  screen: { flex: 1, backgroundColor: palette.others.background },
  content: { gap: spacing(2), paddingBottom: spacing(4) },
  text: { width: '70%', alignSelf: 'center' },
  add: { alignSelf: 'stretch', marginHorizontal: spacing(2) },
}));
