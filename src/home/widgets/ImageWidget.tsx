import { TouchableOpacity, View } from 'react-native';

import { createStyles, Typography, useTheme, type Palette } from '@/core/theme';
import { isRTL } from '@/platform/direction';

import type { WidgetParams } from '../customScreens/customScreen';
import { Gradient } from '../Gradient';
import { Picture } from '../Picture';
import { ActionButtonType, externalNavigation, internalNavigation } from './actions';
import { baseUIComponent, type WidgetProps } from './baseUIComponent';
import { SCRIM, SHADOW } from './look';
import { SkeletonBlock, SkeletonPlaceholderWrapper } from './SkeletonPlaceholderWrapper';

/** The colours that this widget's `titleColor` and `descriptionLabelColor` may name. */
enum ColorPalette {
  PRIMARY = 'primary',
  SURFACE = 'surface',
  ERROR = 'error',
}

const colorOf = (name: string | undefined, { primary, error, others }: Palette) =>
  name === ColorPalette.SURFACE
    ? others.surface
    : name === ColorPalette.ERROR
      ? error.value
      : primary.value;

/** Gold is written in the shade that can be read on its ground. */
const titleColorOf = (name: string | undefined, palette: Palette, gold: string) => {
  const color = colorOf(name, palette);
  return color === palette.primary.value ? gold : color;
};

/** This widget's flags may come as real ones too. */
const isSet = (flag: unknown) => String(flag) === 'true';

function press(params: WidgetParams): void {
  if (params.cardActionType === ActionButtonType.EXTERNAL) {
    externalNavigation(params.cardActionExternalLink);
  } else if (params.cardActionType === ActionButtonType.INTERNAL) {
    internalNavigation(
      params.cardActionRedirect,
      params.cardActionEntityId,
      params.cardActionParams,
    );
  }
}

function ImageCard({ widgetParams, defaultPaddings }: WidgetProps) {
  const styles = useStyles();
  const { palette } = useTheme();
  const { title, titleColor, descriptionLabel, descriptionLabelColor } = widgetParams;
  const { descriptionTitle, descriptionSubTitle } = widgetParams;
  const isExternalTitle = isSet(widgetParams.isExternalTitle);
  const hasDescription =
    descriptionTitle || descriptionSubTitle || descriptionLabel || descriptionLabelColor;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={title || descriptionTitle}
      activeOpacity={0.9}
      style={[styles.card, defaultPaddings]}
      onPress={() => press(widgetParams)}
    >
      {isExternalTitle && !!title && (
        <Typography
          style={[
            styles.externalTitle,
            { color: titleColorOf(titleColor, palette, palette.others.primaryInk) },
          ]}
        >
          {title}
        </Typography>
      )}
      <Picture uri={widgetParams.imageURL} style={styles.picture} />
      {!!descriptionLabel && (
        <Ribbon text={descriptionLabel} color={colorOf(descriptionLabelColor, palette)} />
      )}
      {!isExternalTitle && !!title && <TitleOverCard params={widgetParams} />}
      {!!hasDescription && <Description params={widgetParams} />}
    </TouchableOpacity>
  );
}

function Ribbon({ text, color }: { text: string; color: string }) {
  const styles = useStyles();
  return (
    <View style={[styles.ribbon, { backgroundColor: color }]}>
      <Typography variant="caption" textAlign="center" numberOfLines={1} style={styles.label}>
        {text}
      </Typography>
    </View>
  );
}

const PLACES = { top: 'flex-start', center: 'center' } as const;

function TitleOverCard({ params }: { params: WidgetParams }) {
  const styles = useStyles();
  const { palette } = useTheme();
  const { title, titleColor, titleAlignment } = params;
  const isBottom = titleAlignment !== 'top' && titleAlignment !== 'center';
  const color = titleColorOf(titleColor, palette, palette.others.primaryText);
  const justifyContent = isBottom ? 'flex-end' : PLACES[titleAlignment];
  return (
    <View style={[styles.over, { justifyContent }]}>
      {isBottom && <Gradient colors={SCRIM} style={styles.scrim} />}
      <Typography
        textAlign={isSet(params.isHorizontalCenter) ? 'center' : 'start'}
        style={[styles.title, { color }]}
      >
        {title}
      </Typography>
    </View>
  );
}

function Description({ params }: { params: WidgetParams }) {
  const styles = useStyles();
  const { iconImage, descriptionTitle, descriptionSubTitle } = params;
  return (
    <View style={styles.description}>
      <View style={styles.row}>
        {iconImage !== '' && <Picture uri={iconImage} style={styles.icon} />}
        <Typography
          variant="subtitle1"
          style={[styles.descriptionTitle, iconImage === '' && styles.withoutIcon]}
        >
          {descriptionTitle}
        </Typography>
      </View>
      <Typography variant="caption" color="onSurfaceMediumEmphasis" style={styles.subTitle}>
        {descriptionSubTitle}
      </Typography>
    </View>
  );
}

const ImageSkeleton = () => (
  <SkeletonPlaceholderWrapper>
    <SkeletonBlock style={{ width: 182, height: '90%', borderRadius: 8 }} />
  </SkeletonPlaceholderWrapper>
);

/** A picture card with a title, and optionally a ribbon in its corner and a description below. */
export const ImageWidget = baseUIComponent(ImageCard, ImageSkeleton);

const RADIUS = 16;

const useStyles = createStyles(({ palette, spacing }) => ({
  card: {
    ...SHADOW,
    flex: 1,
    overflow: 'hidden',
    borderRadius: RADIUS,
    backgroundColor: palette.others.surface,
  },
  externalTitle: { fontSize: 16, marginVertical: 10, marginHorizontal: spacing(2) },
  picture: {
    flex: 1,
    overflow: 'hidden',
    borderTopStartRadius: RADIUS,
    borderTopEndRadius: RADIUS,
    backgroundColor: palette.others.surfaceLowerEmphasis,
  },
  ribbon: {
    position: 'absolute',
    top: -48,
    end: -56,
    width: 150,
    height: 100,
    paddingBottom: spacing(0.75),
    alignItems: 'center',
    justifyContent: 'flex-end',
    transform: [{ rotate: isRTL ? '315deg' : '45deg' }],
  },
  label: { color: '#141414', maxWidth: '60%', fontWeight: '700' },
  over: { position: 'absolute', top: 0, bottom: 0, start: 0, end: 0 },
  scrim: { position: 'absolute', bottom: 0, start: 0, end: 0, height: '60%' },
  title: {
    fontSize: 16,
    fontWeight: '700',
    marginHorizontal: spacing(2),
    marginVertical: spacing(1.5),
  },
  description: { paddingVertical: spacing(1), backgroundColor: palette.others.surface },
  row: { flexDirection: 'row', alignItems: 'center' },
  icon: {
    overflow: 'hidden',
    width: 32,
    height: 32,
    borderRadius: 16,
    marginHorizontal: spacing(2),
  },
  descriptionTitle: { flexShrink: 1, paddingTop: isRTL ? 0 : 4 },
  withoutIcon: { marginHorizontal: spacing(2) },
  subTitle: { marginHorizontal: spacing(2), marginTop: spacing(0.5) },
}));
