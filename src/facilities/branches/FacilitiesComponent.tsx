import { TouchableOpacity, View } from 'react-native';

import { images } from '@/assets/images';
import { createStyles, Typography } from '@/core/theme';
import ImageWithFallBack from '@/ui/pictures/ImageWithFallBack';
import { usePictureViewer } from '@/ui/pictures/usePictureViewer';

import type { FacilityCategoryGroup } from './facilityGroups';

/** The facilities of one kind; their pictures open. */
export function FacilitiesComponent({ facilityList }: { facilityList: FacilityCategoryGroup }) {
  const styles = useStyles();
  const { title, facilities } = facilityList;
  const open = usePictureViewer(facilities.map(({ imageUrl = '' }) => [imageUrl]));
  return (
    <View style={styles.group}>
      <Typography accessibilityRole="header" style={styles.title}>
        {title}
      </Typography>
      {facilities.map(({ facilityId, imageUrl, name }, index) => (
        <View key={facilityId} style={styles.row}>
          <TouchableOpacity
            accessibilityRole={open ? 'button' : 'image'}
            accessibilityLabel={name}
            disabled={!open}
            hitSlop={8}
            onPress={() => open?.(index)}
          >
            <ImageWithFallBack
              source={{ uri: imageUrl }}
              fallBackUrl={images.placeHolder}
              resizeMode="cover"
              style={styles.picture}
            />
          </TouchableOpacity>
          <Typography variant="subtitle2" numberOfLines={2} style={styles.name}>
            {name}
          </Typography>
        </View>
      ))}
    </View>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  group: {
    paddingHorizontal: spacing(2),
    paddingVertical: spacing(1.5),
    borderRadius: spacing(1.5),
    backgroundColor: palette.others.surface,
  },
  title: { marginBottom: spacing(0.5), fontWeight: '700' },
  row: { height: 52, flexDirection: 'row', alignItems: 'center', gap: spacing(1.5) },
  picture: { width: 32, height: 32, borderRadius: 16 },
  name: { flex: 1 },
}));
