import { observer } from 'mobx-react-lite';
import { useCallback, useState } from 'react';
import { View } from 'react-native';

import { showSuccess } from '@/core/banner';
import { useRouteParams } from '@/core/hooks';
import { navigationStore } from '@/core/navigation';
import { translate } from '@/core/texts';
import { Button, createStyles, Typography, useTheme } from '@/core/theme';
import {
  facilityRatingStore,
  type FormResponse,
  type QuestionsForm,
} from '@/facilities/FacilityRatingStore';
import { useBackButton } from '@/ui/hooks';

import { Faces } from '../Faces';
import { RatingFacilityClubCard } from './FacilityCard';
import { loadedRating } from './loadRating';
import { RatingForm } from './RatingForm';
import { RatingPage } from './RatingPage';
import { RatingWithAnotherReasonComponent, RatingWithReasonsComponent } from './Reasons';
import { useLeave } from './useLeave';

/** How content the member is with a facility. */
const RatingFacilityScreen = observer(function RatingFacilityScreen() {
  const leave = useLeave(useRouteParams('ratingFacility'));
  // A code that is scanned later loads into the same store, for a page of its own.
  const [{ facility, form, response }] = useState(loadedRating);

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
    <RatingPage isLoading={false} record={form && facility} onLeave={leave}>
      {({ imageUrl, name, branch, facilityArea }) => (
        <>
          <RatingFacilityClubCard
            imageUrl={imageUrl}
            name={name}
            facilityAreaTitle={facilityArea?.title}
            branchTitle={branch?.title}
          />
          <Fields questions={form!} response={response} />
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

interface FieldsProps {
  questions: QuestionsForm;
  /** What the member said the last time. */
  response?: FormResponse;
}

const Fields = observer(function Fields({ questions, response }: FieldsProps) {
  const styles = useStyles();
  const { palette } = useTheme();
  const { submitFacilityRatingLoading } = facilityRatingStore;
  const [form] = useState(() => new RatingForm(questions, response));

  const submit = async () => {
    if (facilityRatingStore.submitFacilityRatingLoading || !form.check()) return;
    const isStillHere = navigationStore.rememberPlace();
    const isAccepted = await facilityRatingStore.submitFacilityRating(form.answers, questions);
    if (!isAccepted) return;
    // Whoever changes the rating once more begins with this one.
    if (facilityRatingStore.selectedFacilityForm === questions) {
      void facilityRatingStore.getUserFormResponse(questions.questionsFormId);
    }
    if (isStillHere()) thank();
    else showSuccess(translate('SUCCESSED_SCREEN_DESCRIPTION'));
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
        {translate(response ? 'UPDATE_RATE_FACILITY' : 'RATE_FACILITY')}
      </Button>
    </>
  );
});

const useStyles = createStyles(() => ({
  question: { fontWeight: '700' },
  space: { flexGrow: 1 },
}));
