import { Image, View, type ImageSourcePropType } from 'react-native';

import { createStyles, StyleConstants, Typography } from '@/core/theme';

export interface TutorialPage {
  image: ImageSourcePropType;
  title: string;
  description: string;
}

/** One page of the introduction. */
export function SportsTutorialCardComponent({ image, title, description }: TutorialPage) {
  const styles = useStyles();
  return (
    <View style={styles.page}>
      <Image source={image} resizeMode="contain" style={styles.picture} />
      <Typography accessibilityRole="header" textAlign="center" style={styles.title}>
        {title}
      </Typography>
      <Typography textAlign="center" style={styles.description}>
        {description}
      </Typography>
    </View>
  );
}

const useStyles = createStyles(({ spacing }) => ({
  page: { flex: 1, alignItems: 'center', gap: spacing(1), paddingHorizontal: spacing(3) },
  picture: { width: '92%', height: '50%', marginTop: '15%' },
  title: { fontSize: 18, lineHeight: 26, color: StyleConstants.primaryYellow },
  description: { fontSize: 12, lineHeight: 18, color: StyleConstants.white },
}));
