import { observer } from 'mobx-react-lite';
import { useCallback, useLayoutEffect, useState } from 'react';

import { feedbackImages } from '@/assets/feedback';
import { navigationStore } from '@/core/navigation';
import { translate } from '@/core/texts';
import { useScreenBackButton } from '@/ui/hooks';
import ComponentWithLoading from '@/ui/pages/ComponentWithLoading';
import { ScreenContainerWithHeader } from '@/ui/pages/ScreenContainerWithHeader';

import { QuestionPage } from './QuestionPage';
import { SurveyHeader } from './SurveyHeader';
import { SurveyMissing } from './SurveyMissing';
import { SurveyOnBoardingComponent } from './SurveyOnBoarding';
import { SurveyErrorReason, surveyStore } from './SurveyStore';
import SurveySubmitted from './SurveySubmitted';

/** The club's survey, one question a page; whoever comes back goes on where they stopped. */
const Survey = observer(function Survey() {
  const { survey, currentQuestionIndex, errorReason, successfullySubmitted } = surveyStore;
  const [isIntroShown, setIsIntroShown] = useState(true);

  // Before anything is painted, or the last visit's page would flash up.
  useLayoutEffect(() => {
    void surveyStore.getActiveSurvey();
  }, []);

  if (surveyStore.isLoadingSurvey) {
    return (
      <ScreenContainerWithHeader noPadding headerRender={<SurveyHeader />}>
        <ComponentWithLoading isLoading />
      </ScreenContainerWithHeader>
    );
  }
  if (errorReason === SurveyErrorReason.SURVEY_ALREADY_SUBMITTED) return <SurveySubmitted />;
  if (successfullySubmitted) return <ThankYou />;
  const question = survey?.questions[currentQuestionIndex];
  if (!question) return <SurveyMissing />;
  const isFirst = isIntroShown || currentQuestionIndex === 0;
  return (
    <ScreenContainerWithHeader
      // Each question begins at its top, however far the last one was scrolled.
      key={question.questionId}
      noPadding
      headerRender={
        <SurveyHeader onPrevious={isFirst ? undefined : surveyStore.decreamentQuestionIndex} />
      }
      containerStyles={{ flexGrow: 1 }}
    >
      <BackKey
        onPress={isFirst ? goHome : surveyStore.decreamentQuestionIndex}
        takesSwipes={!isFirst}
      />
      {isIntroShown ? (
        <SurveyOnBoardingComponent
          image={feedbackImages.survey.surveyHomeSvg}
          title={translate('SURVEY_ONBOARDING_MAIN_TITLE')}
          subtitle={translate('SURVEY_ONBOARDING_MAIN_SUBTITLE')}
          buttonText={translate('START_SURVEY_BUTTON_TITLE')}
          onPress={() => setIsIntroShown(false)}
        />
      ) : (
        <QuestionPage question={question} />
      )}
    </ScreenContainerWithHeader>
  );
});

export default Survey;

const goHome = () => navigationStore.resetTo('main');

function ThankYou() {
  return (
    <>
      <BackKey onPress={goHome} />
      <SurveyOnBoardingComponent
        image={feedbackImages.survey.surveySuccessSvg}
        title={translate('SURVEY_THANK_MESSAGE_TITLE')}
        subtitle={translate('SURVEY_THANK_MESSAGE')}
        buttonText={translate('SURVEY_EXIT_BUTTON')}
        onPress={() => {
          surveyStore.resetSurvey();
          goHome();
        }}
      />
    </>
  );
}

/** What the phone's back key does on the page that holds this. */
function BackKey({ onPress, takesSwipes }: { onPress(): void; takesSwipes?: boolean }) {
  useScreenBackButton(
    useCallback(() => {
      onPress();
      return true;
    }, [onPress]),
    takesSwipes,
  );
  return null;
}
