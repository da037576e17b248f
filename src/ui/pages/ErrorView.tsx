import type { ComponentProps } from 'react';
import { View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';

import { images } from '@/assets/images';
import { navigationStore } from '@/core/navigation';
import { translate } from '@/core/texts';
import {
  Button,
  createStyles,
  ExtendedSVG,
  fontSize,
  height,
  StyleConstants,
  Typography,
  width,
} from '@/core/theme';

interface ErrorViewProps {
  errorMessage?: string;
  image?: ComponentProps<typeof ExtendedSVG>['svgFile'];
  imageColor?: string;
  imageFillColor?: string;
  containerStyle?: StyleProp<ViewStyle>;
  imageContainerStyle?: StyleProp<ViewStyle>;
  textStyle?: TextStyle;
  /** The route that resolves the error, as the server names it; adds a button that opens it. */
  action?: string;
}

/** An error with a picture and, when there is one, the way out of it. */
export default function ErrorView({
  errorMessage,
  image = images.shared.closeCircle,
  imageColor = StyleConstants.lightRed,
  imageFillColor = StyleConstants.lightRed,
  containerStyle,
  imageContainerStyle,
  textStyle,
  action,
}: ErrorViewProps) {
  const styles = useStyles();
  return (
    <View style={[styles.container, containerStyle]}>
      <View style={[styles.picture, imageContainerStyle]}>
        <ExtendedSVG
          svgFile={image}
          color={imageColor}
          fill={imageFillColor}
          width="100%"
          height="100%"
        />
      </View>
      <Typography
        accessibilityRole="alert"
        variant="subtitle1"
        color="white"
        textAlign="center"
        style={{ ...styles.message, ...textStyle }}
      >
        {errorMessage}
      </Typography>
      {!!action && (
        <Button size="block" onPress={() => navigationStore.openRoute(action)}>
          {translate(`ERROR_ACTION_${action}`)}
        </Button>
      )}
    </View>
  );
}

const useStyles = createStyles(({ spacing }) => ({
  container: { alignItems: 'center', justifyContent: 'center', gap: spacing(2) },
  picture: { width: width(100), height: height(100) },
  message: { fontSize: fontSize(16) },
}));
