import { useMemo, useState } from 'react';
import { Image, ScrollView, TouchableOpacity, View } from 'react-native';

import { images } from '@/assets/images';
import { translate } from '@/core/texts';
import { createStyles } from '@/core/theme';
import { currentItem } from '@/platform/currentItem';
import ImageWithFallBack from '@/ui/pictures/ImageWithFallBack';
import { useFallBack } from '@/ui/pictures/useFallBack';
import { VideoPlayerComponent } from '@/ui/pictures/VideoPlayerComponent';

import { coverOf, type Article } from './ArticleStore';

/** The pictures of an article, the chosen one large; its film stands behind its cover. */
export function GallerySlider({ article }: { article: Article }) {
  const styles = useStyles();
  const [selected, setSelected] = useState(0);
  const { articleImages = [], videoURL, imageURL } = article;
  const entries = videoURL ? [...articleImages, coverOf(article)] : articleImages;
  const shown = entries[selected]?.gallery.imageURL ?? imageURL;
  const source = useMemo(() => ({ uri: shown }), [shown]);
  const picture = useFallBack(source, images.placeHolder);
  return (
    <View style={styles.gallery}>
      <View style={styles.stage}>
        {videoURL && shown === imageURL ? (
          <VideoPlayerComponent videoURL={videoURL} thumbnailVideo={imageURL} />
        ) : (
          <Image
            {...picture}
            // Of the app's own picture nothing is lost at the edges.
            resizeMode={picture.source === source ? 'contain' : 'cover'}
            style={styles.picture}
          />
        )}
      </View>
      {entries.length > 1 && (
        <ScrollView
          horizontal
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={styles.thumbnails}
        >
          {entries.map(({ gallery }, index) => (
            <TouchableOpacity
              // The cover may have the number of one of the pictures.
              key={index}
              accessibilityRole="button"
              accessibilityLabel={translate(
                gallery.imageURL === imageURL && videoURL ? 'GALLERY_VIDEO' : 'GALLERY_PICTURE',
                { number: index + 1 },
              )}
              {...currentItem(index === selected)}
              style={{ opacity: index === selected ? 1 : 0.5 }}
              onPress={() => setSelected(index)}
            >
              <ImageWithFallBack
                source={{ uri: gallery.imageURL }}
                fallBackUrl={images.placeHolder}
                resizeMode="cover"
                style={styles.thumbnail}
              />
            </TouchableOpacity>
          ))}
        </ScrollView>
      )}
    </View>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  gallery: { gap: spacing(1) },
  stage: {
    width: '100%',
    aspectRatio: 1.6,
    maxHeight: 360,
    overflow: 'hidden',
    borderRadius: spacing(1.5),
    backgroundColor: palette.others.surface,
  },
  picture: { width: '100%', height: '100%' },
  thumbnails: { gap: spacing(1) },
  thumbnail: { width: 56, height: 56, borderRadius: spacing(1) },
}));
