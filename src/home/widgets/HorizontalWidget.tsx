import { TouchableOpacity, View } from 'react-native';

import { createStyles, Typography, useTheme } from '@/core/theme';

import { Picture } from '../Picture';
import { runButtonAction } from './actions';
import { baseUIComponent, type WidgetProps } from './baseUIComponent';
import { colorsOf, SHADOW } from './look';
import { SkeletonBlock, SkeletonPlaceholderWrapper } from './SkeletonPlaceholderWrapper';

function Horizontal({ widgetParams, defaultPaddings }: WidgetProps) {
  const styles = useStyles();
  const colors = colorsOf(widgetParams.colorPalette, useTheme().palette);
  const { imageURL, title, description, subTitle, isFullButton, actionButtonTitle } = widgetParams;
  const background = { backgroundColor: colors.background };
  const text = { color: colors.description };

  const button = (style: object) => (
    <TouchableOpacity
      accessibilityRole="button"
      activeOpacity={0.9}
      style={[style, { backgroundColor: colors.buttonBackground }]}
      onPress={() => runButtonAction(widgetParams)}
    >
      <Typography variant="button" style={[styles.label, { color: colors.buttonText }]}>
        {actionButtonTitle}
      </Typography>
    </TouchableOpacity>
  );

  return (
    <View style={[styles.card, defaultPaddings]}>
      <View style={[styles.body, background]}>
        {!!imageURL && (
          <View style={styles.pictureBox}>
            <Picture uri={imageURL} fit="contain" style={styles.picture} />
          </View>
        )}
        <View style={styles.texts}>
          <Typography variant="subtitle2" style={[styles.label, { color: colors.title }]}>
            {title}
          </Typography>
          <Typography variant="subtitle2" style={text}>
            {description}
          </Typography>
          {!!subTitle && (
            <Typography variant="subtitle2" style={text}>
              {subTitle}
            </Typography>
          )}
          {isFullButton === 'false' && button(styles.smallButton)}
        </View>
      </View>
      {isFullButton === 'true' && button(styles.fullButton)}
    </View>
  );
}

const HorizontalSkeleton = () => (
  <SkeletonPlaceholderWrapper>
    <View style={{ flexDirection: 'row' }}>
      <SkeletonBlock style={{ width: 64, height: 64, margin: 8 }} />
      <View style={{ gap: 8, paddingVertical: 8 }}>
        <SkeletonBlock style={{ width: 160, height: 16 }} />
        <SkeletonBlock style={{ width: 136, height: 16 }} />
        <SkeletonBlock style={{ width: 296, height: 80 }} />
      </View>
    </View>
  </SkeletonPlaceholderWrapper>
);

/** A picture beside texts, with a button, in colours that the server chooses. */
export const HorizontalWidget = baseUIComponent(Horizontal, HorizontalSkeleton);

const useStyles = createStyles(({ spacing }) => ({
  card: { ...SHADOW, flex: 1, overflow: 'hidden', borderRadius: 8 },
  // Coloured instead of the card, whose colour would show around the corners of the button.
  body: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: spacing(1),
    paddingVertical: spacing(0.5),
    overflow: 'hidden',
  },
  pictureBox: { flex: 0.2, minWidth: 48, marginEnd: spacing(1) },
  picture: { width: 48, height: 48 },
  texts: { flex: 1, gap: spacing(0.5) },
  label: { fontWeight: '700' },
  smallButton: {
    alignSelf: 'flex-start',
    marginTop: spacing(1),
    padding: spacing(1),
    borderRadius: 8,
  },
  fullButton: {
    height: 40,
    alignItems: 'center',
    justifyContent: 'center',
    borderBottomStartRadius: 8,
    borderBottomEndRadius: 8,
  },
}));
