import type { ComponentProps, ReactNode } from 'react';
import { Image, View, type ImageSourcePropType } from 'react-native';

import { createStyles, ExtendedSVG, Heading, Typography, useTheme } from '@/core/theme';

interface PageNoticeProps {
  /** A drawing of the image registry, or a picture. */
  image: ComponentProps<typeof ExtendedSVG>['svgFile'] | ImageSourcePropType;
  title?: string;
  text?: string;
  /** What can be done about it. */
  children?: ReactNode;
}

/** What a page has to say, when that is all it has. */
export function PageNotice({ image, title, text, children }: PageNoticeProps) {
  const styles = useStyles();
  const { palette } = useTheme();
  return (
    <View style={styles.notice}>
      {typeof image === 'function' ? (
        <ExtendedSVG svgFile={image} color={palette.primary.value} width={SIZE} height={SIZE} />
      ) : (
        <Image source={image as ImageSourcePropType} resizeMode="contain" style={styles.picture} />
      )}
      {!!title && <Heading>{title}</Heading>}
      {!!text && (
        <Typography textAlign="center" color="onSurfaceMediumEmphasis">
          {text}
        </Typography>
      )}
      {children}
    </View>
  );
}

const SIZE = 180;

const useStyles = createStyles(({ spacing }) => ({
  notice: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing(2),
    padding: spacing(3),
  },
  picture: { width: '100%', height: SIZE },
}));
