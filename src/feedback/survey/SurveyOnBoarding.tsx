import type { ComponentType } from 'react';
import { View } from 'react-native';

import {
  Button,
  createStyles,
  ExtendedSVG,
  Heading,
  Typography,
  useTheme,
  type DrawingProps,
} from '@/core/theme';

interface SurveyOnBoardingProps {
  image: ComponentType<DrawingProps>;
  title: string;
  subtitle: string;
  buttonText: string;
  onPress(): void;
}

/** What stands before and after the questions: a drawing, some words and one button. */
export function SurveyOnBoardingComponent({
  image,
  title,
  subtitle,
  buttonText,
  onPress,
}: SurveyOnBoardingProps) {
  const styles = useStyles();
  const { palette } = useTheme();
  return (
    <View style={styles.page}>
      <View style={styles.words}>
        <ExtendedSVG svgFile={image} color={palette.primary.value} width={180} height={180} />
        <Heading>{title}</Heading>
        <Typography textAlign="center" color="onSurfaceMediumEmphasis">
          {subtitle}
        </Typography>
      </View>
      <Button style={styles.button} onPress={onPress}>
        {buttonText}
      </Button>
    </View>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  page: {
    flexGrow: 1,
    alignItems: 'center',
    paddingBottom: 10,
    backgroundColor: palette.others.background,
  },
  words: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing(2),
    padding: spacing(3),
  },
  button: { width: '95%', height: 64, borderRadius: 32 },
}));
