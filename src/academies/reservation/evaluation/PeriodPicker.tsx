import { useState } from 'react';
import { View } from 'react-native';

import { images } from '@/assets/images';
import { translate } from '@/core/texts';
import { createStyles, ExtendedSVG, StyleConstants, Typography } from '@/core/theme';

import { PopupMenu } from '../../PopupMenu';
import type { PublishedEvaluation, SkillsEvaluation } from './evaluationTypes';
import { periodName, publishedName } from './evaluationWords';

interface PeriodPickerProps {
  evaluation: SkillsEvaluation;
  /** Tells whether the chosen evaluation came. */
  onChoose(published: PublishedEvaluation): Promise<boolean>;
}

/** The period of the evaluation, and the way to those of other periods. */
export function PeriodPicker({ evaluation, onChoose }: PeriodPickerProps) {
  const styles = useStyles();
  const [chosen, setChosen] = useState<PublishedEvaluation>();
  const { publishedEvaluations = [], year } = evaluation;

  const choose = async (published: PublishedEvaluation) => {
    setChosen(published);
    const isThere = await onChoose(published);
    // What didn't come isn't what the page shows.
    if (!isThere) setChosen(current => (current === published ? undefined : current));
  };

  if (publishedEvaluations.length === 0) return null;
  return (
    <PopupMenu
      label={translate('EVALUATION_PERIOD')}
      items={publishedEvaluations.map(published => ({
        text: publishedName(published),
        onPress: () => void choose(published),
      }))}
    >
      <View style={styles.field}>
        <Typography variant="subtitle2Bold" style={styles.text}>
          {`${chosen ? publishedName(chosen) : periodName(evaluation)} - ${year?.year ?? ''}`}
        </Typography>
        <ExtendedSVG
          svgFile={images.sports.pickerArrowDown}
          color={StyleConstants.white}
          width={18}
          height={18}
        />
      </View>
    </PopupMenu>
  );
}

const useStyles = createStyles(({ spacing }) => ({
  field: { flexDirection: 'row', alignItems: 'center', gap: spacing(0.5) },
  text: { color: StyleConstants.white },
}));
