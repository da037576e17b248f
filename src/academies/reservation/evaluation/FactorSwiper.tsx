import { useState } from 'react';
import { TouchableOpacity, View } from 'react-native';

import { images } from '@/assets/images';
import { translate } from '@/core/texts';
import { createStyles, ExtendedSVG, Heading, Typography, useTheme } from '@/core/theme';
import { isRTL } from '@/platform/direction';
import { Pager } from '@/ui/pictures/Pager';

import type { EvaluatedFactor, EvaluatedSkill } from './evaluationTypes';
import { factorName, skillName } from './evaluationWords';
import { Score } from './Score';

interface FactorSwiperProps {
  factors: EvaluatedFactor[];
  /** The one that is shown first. */
  start: number;
}

/** The skills behind each factor, page by page; after the last comes the first. */
export function FactorSwiper({ factors, start }: FactorSwiperProps) {
  const styles = useStyles();
  const [page, setPage] = useState(factors[start] ? start : 0);
  const turn = (by: 1 | -1) => setPage((page + by + factors.length) % factors.length);

  if (factors.length === 0) return null;
  return (
    <View style={styles.area}>
      <View style={styles.head}>
        <Turn label="PREVIOUS" by={-1} onTurn={turn} />
        <Heading numberOfLines={2} aria-live="polite" style={styles.title}>
          {factorName(factors[page])}
        </Heading>
        <Turn label="NEXT" by={1} onTurn={turn} />
      </View>
      <Pager page={page} onPage={setPage} isRound>
        {factors.map(({ skills = [] }, index) => (
          <View key={index} style={styles.card}>
            {skills.map((skill, at) => (
              <SkillRow key={at} {...skill} />
            ))}
          </View>
        ))}
      </Pager>
    </View>
  );
}

interface TurnProps {
  label: string;
  by: 1 | -1;
  onTurn(by: 1 | -1): void;
}

function Turn({ label, by, onTurn }: TurnProps) {
  const { palette } = useTheme();
  const pointsLeft = by < 0 !== isRTL;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={translate(label)}
      hitSlop={12}
      onPress={() => onTurn(by)}
    >
      <ExtendedSVG
        svgFile={images.shared.arrowLeftIcon}
        color={palette.primary.value}
        style={{ transform: [{ scaleX: pointsLeft ? 1 : -1 }] }}
      />
    </TouchableOpacity>
  );
}

function SkillRow({ skillRate, maxRate, skillScore, maxScore, ...skill }: EvaluatedSkill) {
  const styles = useStyles();
  const { palette } = useTheme();
  const [value, total] = skillRate ? [skillRate, maxRate] : [skillScore, maxScore];
  return (
    <View style={styles.row}>
      <Typography style={styles.name}>{skillName(skill)}</Typography>
      <Score value={value} total={total} icon={images.shared.star} color={palette.primary.value} />
    </View>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  area: { flexGrow: 1, gap: spacing(2), paddingVertical: spacing(2) },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing(2),
    paddingHorizontal: spacing(2),
  },
  title: { flex: 1 },
  card: {
    marginBottom: spacing(2),
    marginHorizontal: spacing(2),
    paddingHorizontal: spacing(2),
    borderRadius: spacing(1.5),
    backgroundColor: palette.others.surface,
  },
  row: {
    minHeight: spacing(7),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spacing(2),
  },
  name: { flexShrink: 1 },
}));
