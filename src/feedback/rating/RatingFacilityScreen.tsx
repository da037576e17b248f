import { observer } from 'mobx-react-lite';
import { useCallback, useState } from 'react';
import { View } from 'react-native';

import { LoadingState } from '@/core/enums';
import { useRouteParams } from '@/core/hooks';
import { navigationStore } from '@/core/navigation';
import { translate } from '@/core/texts';
import { Button, createStyles, Typography, useTheme } from '@/core/theme';
import { facilityRatingStore } from '@/facilities/FacilityRatingStore';
import { useBackButton } from '@/ui/hooks';

import { Faces } from '../Faces';
import { RatingFacilityClubCard } from './FacilityCard';
import { isFormOf } from './loadRating';
import { RatingForm } from './RatingForm';
import { RatingPage } from './RatingPage';
import { RatingWithAnotherReasonComponent, RatingWithReasonsComponent } from './Reasons';
import { useLeave } from './useLeave';

/** How content the member is with a facility. */
const RatingFacilityScreen = observer(function RatingFacilityScreen() {
  const leave = useLeave(useRouteParams('ratingFacility'));
  const {
    selectedFacility: facility,
    selectedFacilityForm,
    selectedFacilityLoading,
  } = facilityRatingStore;
  const isOfForm = !!facility && isFormOf(facility.facilityId);

  // From the thanks, the key leads where leaving the form does.
  useBackButton(
    useCallback(() => {
      if (navigationStore.currentRoute !== 'successedScreen') return false;
      navigationStore.back();
      leave();
      return true;
    }, [leave]),
  );

  return (
    <RatingPage
      isLoading={!isOfForm && selectedFacilityLoading === LoadingState.LOADING}
      record={isOfForm ? facility : undefined}
      onLeave={leave}
    >
      {({ imageUrl, name, branch, facilityArea }) => (
        <>
          <RatingFacilityClubCard
            imageUrl={imageUrl}
            name={name}
            facilityAreaTitle={facilityArea?.title}
            branchTitle={branch?.title}
          />
          <Fields key={selectedFacilityForm?.questionsFormId} />
        </>
      )}
    </RatingPage>
  );
});

export default RatingFacilityScreen;

const thank = () =>
  navigationStore.navigateTo('successedScreen', {
    confirmationTitle: translate('SUCCESSED_SCREEN_TITLE'),
    confirmationDescription: translate('SUCCESSED_SCREEN_DESCRIPTION'),
    buttonText: translate('SUCCESSED_SCREEN_BACK_TO_HOME_SCREEN'),
    onPress: () => navigationStore.resetTo('main'),
  });

const Fields = observer(function Fields() {
  const styles = useStyles();
  const { palette } = useTheme();
  const { selectedFacilityForm, userFormResponse, submitFacilityRatingLoading } =
    facilityRatingStore;
  const [form] = useState(() => new RatingForm(selectedFacilityForm!, userFormResponse));

  const submit = async () => {
    if (facilityRatingStore.submitFacilityRatingLoading || !form.check()) return;
    const isStillHere = navigationStore.rememberPlace();
    const isAccepted = await facilityRatingStore.submitFacilityRating(form.answers);
    if (!isAccepted) return;
    // Whoever changes the rating once more begins with this one.
    void facilityRatingStore.getUserFormResponse(selectedFacilityForm!.questionsFormId);
    if (isStillHere()) thank();
  };

  const { success, error, others } = palette;
  return (
    <>
      <Typography accessibilityRole="header" textAlign="center" style={styles.question}>
        {translate('RATING_FACILITY_SATISFIED')}
      </Typography>
      <Faces
        isRinged
        values={[5, 4, 3, 2, 1]}
        colors={[
          success.value,
          others.ratingGoodValue,
          others.secondaryLighten10,
          others.secondaryDarken10,
          error.contrast,
        ]}
        chosen={form.score}
        onChoose={form.setScore}
      />
      {form.asksForReasons && (
        <>
          <RatingWithReasonsComponent form={form} />
          <RatingWithAnotherReasonComponent form={form} />
          <Typography variant="caption">
            <Typography variant="caption" color="error">
              {'* '}
            </Typography>
            {translate('IS_REQUIRED')}
          </Typography>
        </>
      )}
      <View style={styles.space} />
      {form.isAnswerMissing && (
        <Typography accessibilityRole="alert" textAlign="center" color="error">
          {translate('PLS_ANSWER_ALL_REQUIRED')}
        </Typography>
      )}
      <Button
        size="block"
        disabled={!form.score}
        isLoading={submitFacilityRatingLoading}
        onPress={submit}
      >
        {translate(userFormResponse ? 'UPDATE_RATE_FACILITY' : 'RATE_FACILITY')}
      </Button>
    </>
  );
});

const useStyles = createStyles(() => ({
  question: { fontWeight: '700' },
  space: { flexGrow: 1 },
}));
