import { format } from 'date-fns/format';
import { isValid } from 'date-fns/isValid';
import { TouchableOpacity, View } from 'react-native';

import { images } from '@/assets/images';
import { navigationStore } from '@/core/navigation';
import { createStyles, Typography } from '@/core/theme';

import ImageWithFallBack from './pictures/ImageWithFallBack';

export interface NewsItem {
  articleId: number;
  title: string;
  preview?: string;
  imageURL?: string;
  startDate?: string;
  articleCategory?: { title: string };
}

/** An article in a list. */
export function ListNewsItems({ item }: { item: NewsItem }) {
  const styles = useStyles();
  const { articleId, title, preview, imageURL, startDate, articleCategory } = item;
  const date = new Date(startDate ?? '');
  return (
    <TouchableOpacity
      accessibilityRole="link"
      activeOpacity={0.7}
      style={styles.card}
      onPress={() => navigationStore.openRoute('articleDetails', { id: articleId })}
    >
      <View style={styles.frame}>
        <ImageWithFallBack
          source={{ uri: imageURL }}
          fallBackUrl={images.placeHolder}
          resizeMode="cover"
          style={styles.picture}
        />
      </View>
      <View style={styles.text}>
        <Typography variant="textSemiBold" numberOfLines={2}>
          {title}
        </Typography>
        <Typography variant="caption" color="onSurfaceMediumEmphasis" numberOfLines={2}>
          {preview}
        </Typography>
        <View style={styles.foot}>
          <Typography variant="caption" color="onSurfaceMediumEmphasis">
            {isValid(date) && format(date, 'dd/MM/yy')}
          </Typography>
          {articleCategory && (
            <View style={styles.chip}>
              <Typography variant="caption" numberOfLines={1} style={styles.category}>
                {articleCategory.title}
              </Typography>
            </View>
          )}
        </View>
      </View>
    </TouchableOpacity>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  card: {
    flexDirection: 'row',
    overflow: 'hidden',
    borderRadius: spacing(1.5),
    backgroundColor: palette.others.surface,
  },
  // The text gives the card its height, never the picture.
  frame: { width: 128, minHeight: 128 },
  picture: { position: 'absolute', width: '100%', height: '100%' },
  text: { flex: 1, gap: spacing(1), padding: spacing(1.5) },
  foot: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: spacing(1),
    marginTop: 'auto',
  },
  chip: {
    flexShrink: 1,
    paddingHorizontal: spacing(1),
    paddingVertical: spacing(0.25),
    borderRadius: spacing(1.5),
    backgroundColor: palette.primary.value,
  },
  category: { color: palette.primary.contrast },
}));
