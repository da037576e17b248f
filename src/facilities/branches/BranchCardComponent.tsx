import { View } from 'react-native';

import { images } from '@/assets/images';
import { ScreenNames } from '@/core/analytics';
import { navigationStore } from '@/core/navigation';
import { createStyles, Typography } from '@/core/theme';
import ImageWithFallBack from '@/ui/pictures/ImageWithFallBack';
import TouchableOpacityExtended, { EventTypes } from '@/ui/TouchableOpacityExtended';

import type { BranchListItem } from './BranchStore';
import { LocationButton } from './LocationButton';

/** A branch in the list, with the way to it. */
export function BranchCardComponent({
  branchId,
  title,
  branchImage,
  latitude,
  longitude,
}: BranchListItem) {
  const styles = useStyles();
  return (
    <View style={styles.card}>
      <TouchableOpacityExtended
        accessibilityLabel={title}
        onPress={() => navigationStore.navigateTo('branchDetails', { id: branchId })}
        analyticsEventType={EventTypes.ScreenView}
        screenEventTitle={ScreenNames.Branch_Details_Screen}
        analyticsEventParams={{
          club_id: String(branchId),
          source: ScreenNames.BRANCHES_LIST_SCREEN,
          sub_page: 'academies',
        }}
      >
        <ImageWithFallBack
          source={{ uri: branchImage }}
          fallBackUrl={images.placeHolder}
          resizeMode="cover"
          style={styles.picture}
        />
        <View style={styles.footer}>
          <Typography variant="subtitle1" numberOfLines={1} style={styles.title}>
            {title}
          </Typography>
        </View>
      </TouchableOpacityExtended>
      {latitude !== undefined && longitude !== undefined && (
        <View style={styles.end}>
          <LocationButton title={title} latitude={latitude} longitude={longitude} />
        </View>
      )}
    </View>
  );
}

const FOOTER = 68;

const useStyles = createStyles(({ palette, spacing }) => ({
  card: { overflow: 'hidden', borderRadius: 8, backgroundColor: palette.others.surface },
  picture: { width: '100%', height: 184 },
  footer: { height: FOOTER, justifyContent: 'center', paddingStart: spacing(2), paddingEnd: 80 },
  title: { fontWeight: '700' },
  // Beside the card's own press area, not inside it.
  end: {
    position: 'absolute',
    end: 0,
    bottom: 0,
    height: FOOTER,
    flexDirection: 'row',
    alignItems: 'center',
  },
}));
