import type { ReactNode } from 'react';
import { TouchableOpacity, View } from 'react-native';

import { academiesImages } from '@/assets/academies';
import { images } from '@/assets/images';
import { translate } from '@/core/texts';
import { createStyles, ExtendedSVG, Typography, useTheme } from '@/core/theme';
import { isRTL } from '@/platform/direction';

import { StepTitle } from '../StepPage';
import type { SkillsEvaluation } from './evaluationTypes';
import { factorName } from './evaluationWords';
import { Score } from './Score';

interface EvaluationResultsProps {
  evaluation: SkillsEvaluation;
  /** Opens the skills behind a factor. */
  onOpen(factorIndex: number): void;
}

/** The scores of an evaluation: overall, within the group, and factor by factor. */
export function EvaluationResults({ evaluation, onOpen }: EvaluationResultsProps) {
  const styles = useStyles();
  const { palette } = useTheme();
  const { evaluation: scores = {}, groupStatistics, evaluationSkills = [] } = evaluation;
  const { total } = scores;
  const primary = palette.primary.value;
  return (
    <View style={styles.area}>
      <StepTitle>{translate('SRS_ZENTARO_STATISTICS')}</StepTitle>
      <View style={styles.card}>
        <Row label={translate('SRS_ZENTARO_OVERALL_SCORE')}>
          <Score
            value={scores.finalResult}
            total={total}
            icon={images.shared.star}
            color={primary}
          />
        </Row>
        {groupStatistics && (
          <>
            <Row label={translate('SRS_ZENTARO_TOP_SCORE')}>
              <Score
                value={groupStatistics.highestScore}
                total={total}
                icon={academiesImages.sports.topScore}
                color={palette.success.contrast}
              />
            </Row>
            <Row label={translate('SRS_ZENTARO_AVERAGE_SCORE')}>
              <Score
                value={groupStatistics.average}
                total={total}
                icon={images.profile}
                color={primary}
              />
            </Row>
          </>
        )}
      </View>
      <StepTitle>{translate('SRS_EVALUATION_RESULTS')}</StepTitle>
      <View style={styles.card}>
        {evaluationSkills.map((result, index) => {
          const { factorScore: score = 0, factorMaxScore: most = 0 } = result.factor ?? {};
          const words = translate('SCORE_OF', { score, total: most });
          return (
            <TouchableOpacity
              key={index}
              accessibilityRole="button"
              accessibilityLabel={`${factorName(result)}, ${words}`}
              onPress={() => onOpen(index)}
            >
              <Row label={factorName(result)}>
                <Score value={score} total={most} icon={images.shared.star} color={primary} />
                <ExtendedSVG
                  svgFile={images.chevronLeftSvg}
                  color={palette.others.onSurfaceMediumEmphasis}
                  width={18}
                  height={18}
                  style={{ transform: [{ scaleX: isRTL ? 1 : -1 }] }}
                />
              </Row>
            </TouchableOpacity>
          );
        })}
      </View>
    </View>
  );
}

function Row({ label, children }: { label: string; children: ReactNode }) {
  const styles = useStyles();
  return (
    <View style={styles.row}>
      <Typography style={styles.label}>{label}</Typography>
      {children}
    </View>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  area: { gap: spacing(2), padding: spacing(2) },
  card: {
    paddingHorizontal: spacing(2),
    borderRadius: spacing(1.5),
    backgroundColor: palette.others.surface,
  },
  row: { minHeight: spacing(7), flexDirection: 'row', alignItems: 'center', gap: spacing(1) },
  label: { flex: 1 },
}));
