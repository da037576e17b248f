import { View } from 'react-native';

import { academiesImages } from '@/assets/academies';
import { translate } from '@/core/texts';
import { createStyles, ExtendedSVG, Typography, useTheme } from '@/core/theme';

import type { TrainingSession } from './types';

/** When a training is, and who gives it. */
export function TrainingInfo({ weekDay, trainingDate, trainingTime, coachName }: TrainingSession) {
  const styles = useStyles();
  const { palette } = useTheme();
  const { from = '', to = '' } = trainingTime ?? {};
  return (
    <View style={styles.card}>
      <View style={styles.row}>
        <ExtendedSVG svgFile={academiesImages.sports.sports} color={palette.primary.value} />
        <Typography variant="subtitle2Bold">{`${weekDay} - ${trainingDate}`}</Typography>
      </View>
      <Typography variant="body2">{`${translate('SRS_COUCH_NAME')}: ${coachName}`}</Typography>
      <Typography variant="body2">{`${translate('SRS_TRAINING_TIME')}: ${from} - ${to}`}</Typography>
    </View>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  card: {
    gap: spacing(1),
    padding: spacing(2),
    borderRadius: spacing(1.5),
    backgroundColor: palette.others.surface,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing(1) },
}));
