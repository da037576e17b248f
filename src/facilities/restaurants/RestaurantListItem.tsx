import { TouchableOpacity, View } from 'react-native';

import { images } from '@/assets/images';
import { navigationStore } from '@/core/navigation';
import { createStyles, Typography } from '@/core/theme';
import ImageWithFallBack from '@/ui/pictures/ImageWithFallBack';

import type { Restaurant } from './RestaurantStore';

/** A restaurant in the list. */
export function RestaurantListItem({ restaurant }: { restaurant: Restaurant }) {
  const styles = useStyles();
  const { restaurantId, title, logoURL, restaurantImages } = restaurant;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={title}
      style={styles.card}
      onPress={() => navigationStore.navigateTo('restaurantDetails', { id: restaurantId })}
    >
      <ImageWithFallBack
        source={{ uri: restaurantImages?.[0]?.imageURL }}
        fallBackUrl={images.placeHolder}
        resizeMode="cover"
        style={styles.picture}
      />
      <View style={styles.footer}>
        <ImageWithFallBack
          source={{ uri: logoURL }}
          fallBackUrl={images.placeHolder}
          style={styles.logo}
        />
        <Typography variant="subtitle1" numberOfLines={1} style={styles.title}>
          {title}
        </Typography>
      </View>
    </TouchableOpacity>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  card: { overflow: 'hidden', borderRadius: 8, backgroundColor: palette.others.surface },
  picture: { width: '100%', height: 136 },
  footer: {
    height: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing(1.5),
    paddingHorizontal: spacing(2),
  },
  logo: { width: 32, height: 32, borderRadius: 16 },
  title: { flex: 1, fontWeight: '700' },
}));
