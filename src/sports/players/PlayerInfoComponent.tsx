import { observer } from 'mobx-react-lite';
import { View } from 'react-native';

import { inOrder, translate } from '@/core/texts';
import { createStyles, Typography } from '@/core/theme';

import { BasicCard } from '../BasicCard';
import { SportRervationStore } from '../SportRervationStore';
import { nameOf } from '../words';

/** Who is meant, and where and how well they play. */
export const PlayerInfoComponent = observer(function PlayerInfoComponent() {
  const styles = useStyles();
  const { playerInfo, registrationInfo } = SportRervationStore.players.platyerDetails ?? {};
  const lines = {
    NEW_SRS_PLAYER_NAME: nameOf(playerInfo),
    NEW_SRS_FILE_NUMBER: inOrder(playerInfo?.fileNumber ?? ''),
    NEW_SRS_BRANCH_NAME: nameOf(registrationInfo?.branch),
    NEW_SRS_LEVEL_NAME: nameOf(registrationInfo?.academyLevel),
  };
  return (
    <View style={styles.block}>
      <Typography accessibilityRole="header" variant="subtitle2Bold">
        {translate('NEW_SRS_PLAYER_INFO')}
      </Typography>
      <BasicCard style={styles.card}>
        {Object.entries(lines).map(([label, value]) => (
          <Typography key={label} variant="body2" numberOfLines={1}>
            {`${translate(label)}: ${value ?? ''}`}
          </Typography>
        ))}
      </BasicCard>
    </View>
  );
});

const useStyles = createStyles(({ spacing }) => ({
  block: { gap: spacing(1) },
  card: { gap: spacing(0.5) },
}));
