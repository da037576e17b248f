import { observer } from 'mobx-react-lite';
import { View } from 'react-native';

import { LoadingState } from '@/core/enums';
import { useRouteParams } from '@/core/hooks';
import { navigationStore } from '@/core/navigation';
import { translate } from '@/core/texts';
import { Button, createStyles, Heading, Typography } from '@/core/theme';
import { facilityRatingStore } from '@/facilities/FacilityRatingStore';
import { RecordPage } from '@/ui/pages/RecordPage';

import { decimal } from './dispatch';
import { RatingFacilityClubCard } from './FacilityCard';
import { isFormOf, loadRating } from './loadRating';
import { RatingHeader } from './RatingHeader';
import { useLeave } from './useLeave';

/** A facility that the member has rated before. */
const PreviouslyRatedFacilityScreen = observer(function PreviouslyRatedFacilityScreen() {
  const styles = useStyles();
  const { id: given, backToScreen } = useRouteParams('PreviouslyRatedFacility');
  const id = decimal(String(given));
  const leave = useLeave({ backToScreen });
  const { selectedFacility, userFormResponse, userFormResponseLoading } = facilityRatingStore;

  const load = async (): Promise<void> => {
    if (isFormOf(id) && userFormResponse) return facilityRatingStore.getFacilityById(id);
    // A link opens the page without what its button leads to, and without a rating before it.
    const isStillHere = navigationStore.rememberPlace();
    const isLoaded = await loadRating(id);
    if (isLoaded && !facilityRatingStore.userFormResponse && isStillHere()) {
      navigationStore.replace('ratingFacility', { backToScreen });
    }
  };

  return (
    <RecordPage
      id={id}
      record={userFormResponse && selectedFacility}
      idOf={({ facilityId }) => facilityId}
      load={load}
      isKeptFresh
      header={<RatingHeader onPress={leave} />}
    >
      {({ imageUrl, name, branch, facilityArea }) => (
        <View style={styles.page}>
          <RatingFacilityClubCard
            imageUrl={imageUrl}
            name={name}
            facilityAreaTitle={facilityArea?.title}
            branchTitle={branch?.title}
          />
          <View style={styles.words}>
            <Heading>{translate('PREVIOUSLY_RATED_TEXT')}</Heading>
            <Typography textAlign="center" color="onSurfaceMediumEmphasis">
              {translate('PREVIOUSLY_RATED_DESC')}
            </Typography>
          </View>
          <Button
            size="block"
            // The form begins with the earlier answers.
            isLoading={userFormResponseLoading === LoadingState.LOADING}
            onPress={() => navigationStore.openAnother('ratingFacility')}
          >
            {translate('UPDATE_RATE_FACILITY_SUBMIT_BTN')}
          </Button>
        </View>
      )}
    </RecordPage>
  );
});

export default PreviouslyRatedFacilityScreen;

const useStyles = createStyles(({ spacing }) => ({
  page: { flex: 1, padding: spacing(2), paddingBottom: spacing(3) },
  words: { flex: 1, justifyContent: 'center', gap: spacing(2) },
}));
