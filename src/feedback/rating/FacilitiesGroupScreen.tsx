import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { TouchableOpacity } from 'react-native';

import { images } from '@/assets/images';
import { LoadingState } from '@/core/enums';
import { useRouteParams } from '@/core/hooks';
import { navigationStore } from '@/core/navigation';
import { createStyles, Typography } from '@/core/theme';
import { facilityRatingStore } from '@/facilities/FacilityRatingStore';
import ImageWithFallBack from '@/ui/pictures/ImageWithFallBack';

import { openRating, refuseCode } from './dispatch';
import { RatingFacilityClubCard } from './FacilityCard';
import { RatingPage } from './RatingPage';
import { useLeave } from './useLeave';

/** The facilities that one code stands for. */
const FacilitiesGroupScreen = observer(function FacilitiesGroupScreen() {
  const styles = useStyles();
  const leave = useLeave(useRouteParams('facilitiesGroupScreen'));
  const [isOpening, setIsOpening] = useState(false);
  const { selectedFacilitiesGroup: group, facilitiesGroupLoading } = facilityRatingStore;

  const open = async (id: number) => {
    const isStillHere = navigationStore.rememberPlace();
    setIsOpening(true);
    const isOpen = await openRating(id, isStillHere);
    setIsOpening(false);
    if (!isOpen && isStillHere()) refuseCode();
  };

  return (
    <RatingPage
      isLoading={isOpening || facilitiesGroupLoading === LoadingState.LOADING}
      record={group}
      onLeave={leave}
    >
      {({ facilityGroup: { imageUrl, title, facilityArea }, facilities }) => (
        <>
          <RatingFacilityClubCard
            imageUrl={imageUrl}
            name={title}
            facilityAreaTitle={facilityArea?.title}
            branchTitle={facilityArea?.branch?.title}
          />
          {facilities.map(facility => (
            <TouchableOpacity
              key={facility.facilityId}
              accessibilityRole="button"
              accessibilityLabel={facility.name}
              style={styles.row}
              onPress={() => open(Number(facility.facilityId))}
            >
              <ImageWithFallBack
                source={{ uri: facility.imageUrl }}
                fallBackUrl={images.tavrosaPlaceholderIcon}
                style={styles.picture}
              />
              <Typography numberOfLines={2} style={styles.name}>
                {facility.name}
              </Typography>
            </TouchableOpacity>
          ))}
        </>
      )}
    </RatingPage>
  );
});

export default FacilitiesGroupScreen;

const useStyles = createStyles(({ palette, spacing }) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing(2),
    padding: spacing(1),
    borderRadius: spacing(1.5),
    backgroundColor: palette.others.surface,
  },
  picture: { width: 72, height: 72, borderRadius: spacing(1) },
  name: { flex: 1 },
}));
