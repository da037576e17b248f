import { Animated, Image, TouchableOpacity, View } from 'react-native';

import { academiesImages } from '@/assets/academies';
import { images } from '@/assets/images';
import { translate } from '@/core/texts';
import { createStyles, StyleConstants, Typography } from '@/core/theme';
import { isRTL } from '@/platform/direction';

interface TutorialFooterProps {
  count: number;
  /** The page in front, and parts of one while it turns. */
  position: Animated.Value;
  isLast: boolean;
  onNext(): void;
  onBack(): void;
  onTutorialClose(): void;
}

/** Leads from page to page; on the last one a button ends the introduction. */
export function TutorialFooter({
  count,
  position,
  isLast,
  onNext,
  onBack,
  onTutorialClose,
}: TutorialFooterProps) {
  const styles = useStyles();
  /** Full on the page itself, gone half a page away. */
  const near = (page: number) =>
    position.interpolate({
      inputRange: [page - 0.5, page, page + 0.5],
      outputRange: [0, 1, 0],
      extrapolate: 'clamp',
    });
  const navigation = position.interpolate({
    inputRange: [count - 1.5, count - 1],
    outputRange: [1, 0],
    extrapolate: 'clamp',
  });

  return (
    <View style={styles.footer}>
      <Animated.View aria-hidden={isLast} style={[styles.row, { opacity: navigation }]}>
        <TouchableOpacity
          accessibilityRole="button"
          accessibilityLabel={translate('BACK')}
          style={styles.step}
          onPress={onBack}
        >
          <Image source={images.back} resizeMode="contain" style={styles.arrow} />
        </TouchableOpacity>
        <View style={styles.bullets}>
          {Array.from({ length: count }, (_, page) => (
            <View key={page} style={styles.bullet}>
              <Animated.View style={[styles.fill, { opacity: near(page) }]} />
            </View>
          ))}
        </View>
        <TouchableOpacity accessibilityRole="button" style={styles.step} onPress={onNext}>
          <Typography style={styles.next}>
            {translate('SPORTS_TUTORIAL_NEXT_BUTTON_TEXT')}
          </Typography>
          <Image
            source={academiesImages.yellowBackIcon}
            resizeMode="contain"
            style={styles.arrow}
          />
        </TouchableOpacity>
      </Animated.View>
      {isLast && (
        <Animated.View style={[styles.done, { opacity: near(count - 1) }]}>
          <TouchableOpacity
            accessibilityRole="button"
            style={styles.doneButton}
            onPress={onTutorialClose}
          >
            <Typography variant="button" style={styles.doneText}>
              {translate('TUTORIALS_DONE')}
            </Typography>
          </TouchableOpacity>
        </Animated.View>
      )}
    </View>
  );
}

const useStyles = createStyles(({ spacing }) => ({
  footer: { height: 60 },
  row: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: spacing(2),
  },
  step: {
    minWidth: 48,
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing(1),
  },
  // Drawn for right-to-left pages.
  arrow: { width: 18, height: 18, transform: [{ rotate: isRTL ? '0deg' : '180deg' }] },
  next: { fontSize: 16, color: StyleConstants.primary },
  bullets: { flexDirection: 'row', gap: spacing(1) },
  bullet: {
    width: 10,
    height: 10,
    borderWidth: 1,
    borderColor: StyleConstants.primaryYellow,
    borderRadius: 5,
    overflow: 'hidden',
  },
  fill: { flex: 1, backgroundColor: StyleConstants.primaryYellow },
  done: { position: 'absolute', inset: 0 },
  doneButton: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: StyleConstants.primaryYellow,
  },
  doneText: { color: StyleConstants.darkBlack },
}));
