import { ScrollView, useWindowDimensions } from 'react-native';

import { translate } from '@/core/texts';
import { createStyles, Typography } from '@/core/theme';

import type { CampTeam } from '../campTypes';

/** The places of a team, with the names of those who have one. */
export function TeamCapacityList({ teamData }: { teamData: CampTeam }) {
  const styles = useStyles();
  const { height } = useWindowDimensions();
  const { teamName, capacity = 0, consumed, teamMembers = [] } = teamData;
  return (
    <>
      <Typography accessibilityRole="header" textAlign="center" style={styles.title}>
        {teamName}
      </Typography>
      <Typography textAlign="center">{`${translate('TEAMS_CAPACITY')} ${capacity}`}</Typography>
      {consumed === capacity && (
        <Typography textAlign="center" color="error" accessibilityRole="alert">
          {translate('TEAM_IS_COMPLETED')}
        </Typography>
      )}
      {capacity === 0 && (
        <Typography textAlign="center">{translate('NO_AVALIBLE_MEMBERS')}</Typography>
      )}
      <ScrollView style={{ maxHeight: height * 0.4 }} contentContainerStyle={styles.places}>
        {Array.from({ length: capacity }, (_, index) => (
          <Typography
            key={index}
          >{`${index + 1} . ${teamMembers[index]?.nameEn ?? ''}`}</Typography>
        ))}
      </ScrollView>
    </>
  );
}

const useStyles = createStyles(({ spacing }) => ({
  title: { fontWeight: '700' },
  places: { gap: spacing(1) },
}));
