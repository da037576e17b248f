import { observer } from 'mobx-react-lite';
import { Image, Pressable, View } from 'react-native';

import { images } from '@/assets/images';
import { skillsEvaluation } from '@/core/services';
import { translate } from '@/core/texts';
import { createStyles, StyleConstants, Typography } from '@/core/theme';
import { isRTL } from '@/platform/direction';
import { Pulse } from '@/ui/pages/TabTooltipComponent';

/** Points at the way to an evaluation that nobody has seen yet, until a tap anywhere. */
export const NewEvaluationFlag = observer(function NewEvaluationFlag({ top }: { top: number }) {
  const styles = useStyles();
  const evaluations = skillsEvaluation.current;
  if (evaluations?.isEvaluationDataViewed ?? true) return null;
  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={`${translate('NEW_FLAG')} ${translate('CLOSE')}`}
      style={styles.layer}
      onPress={evaluations?.resetSportEvaluationViewedState}
    >
      <View style={[styles.shade, { top }]}>
        <View style={styles.pulse}>
          <Pulse />
        </View>
        <View style={styles.bubble}>
          <Image source={images.tabTooltib} resizeMode="stretch" style={styles.picture} />
          <Typography variant="caption" textAlign="center" style={styles.text}>
            {translate('NEW_FLAG')}
          </Typography>
        </View>
      </View>
    </Pressable>
  );
});

const useStyles = createStyles(({ spacing }) => ({
  layer: { position: 'absolute', inset: 0, zIndex: 2 },
  shade: {
    position: 'absolute',
    start: 0,
    end: 0,
    height: 100,
    alignItems: 'flex-end',
    paddingEnd: spacing(3),
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
  pulse: { position: 'absolute', top: -34, end: spacing(6) },
  bubble: { width: 180, height: 80, justifyContent: 'center', paddingTop: 14 },
  picture: {
    position: 'absolute',
    top: 0,
    start: 0,
    width: 180,
    height: 80,
    transform: [{ scaleX: isRTL ? 1 : -1 }],
  },
  text: { paddingHorizontal: spacing(1.5), color: StyleConstants.black },
}));
