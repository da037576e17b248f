import { View } from 'react-native';

import { Button, createStyles, Typography, useTheme } from '@/core/theme';

import { Picture } from '../Picture';
import { runButtonAction } from './actions';
import { baseUIComponent, type WidgetProps } from './baseUIComponent';
import { colorsOf, SHADOW } from './look';
import { SkeletonBlock, SkeletonPlaceholderWrapper } from './SkeletonPlaceholderWrapper';

function Vertical({ widgetParams, defaultPaddings }: WidgetProps) {
  const styles = useStyles();
  const colors = colorsOf(widgetParams.colorPalette, useTheme().palette);
  const { imageURL, title, description, actionButtonTitle } = widgetParams;
  return (
    <View style={[styles.card, { backgroundColor: colors.background }, defaultPaddings]}>
      <Picture uri={imageURL} fit="contain" style={styles.picture} />
      <Typography
        variant="subtitle1"
        textAlign="center"
        numberOfLines={2}
        style={[styles.title, { color: colors.title }]}
      >
        {title}
      </Typography>
      <View style={styles.description}>
        <Typography variant="body2" textAlign="center" style={{ color: colors.description }}>
          {description}
        </Typography>
      </View>
      <Button
        size="small"
        style={[styles.button, { backgroundColor: colors.buttonBackground }]}
        textStyle={{ color: colors.buttonText }}
        onPress={() => runButtonAction(widgetParams)}
      >
        {actionButtonTitle}
      </Button>
    </View>
  );
}

const VerticalSkeleton = () => (
  <SkeletonPlaceholderWrapper>
    <View style={{ flex: 1, alignItems: 'center', justifyContent: 'center' }}>
      <SkeletonBlock style={{ width: 56, height: 56, borderRadius: 28, marginBottom: 8 }} />
      <SkeletonBlock style={{ width: 80, height: 16, marginBottom: 4 }} />
      <SkeletonBlock style={{ width: 96, height: 16 }} />
    </View>
  </SkeletonPlaceholderWrapper>
);

/** A picture over texts and a button, in colours that the server chooses. */
export const VerticalWidget = baseUIComponent(Vertical, VerticalSkeleton);

const useStyles = createStyles(({ spacing }) => ({
  card: { ...SHADOW, flex: 1, padding: spacing(2), borderRadius: 8 },
  // On small phones it leaves the texts their room.
  picture: { width: 96, height: 96, minHeight: 40, flexShrink: 100, alignSelf: 'center' },
  title: { fontWeight: '700', marginTop: spacing(1) },
  description: {
    flexGrow: 1,
    flexShrink: 1,
    justifyContent: 'center',
    marginBottom: spacing(1),
    overflow: 'hidden',
  },
  button: { alignSelf: 'center', borderRadius: 4, marginBottom: spacing(0.5) },
}));
