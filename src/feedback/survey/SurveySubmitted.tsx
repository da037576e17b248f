import { useCallback } from 'react';
import { View } from 'react-native';

import { feedbackImages } from '@/assets/feedback';
import { navigationStore } from '@/core/navigation';
import { translate } from '@/core/texts';
import { createStyles } from '@/core/theme';
import { useScreenBackButton } from '@/ui/hooks';
import Header from '@/ui/pages/Header';

import { SurveyOnBoardingComponent } from './SurveyOnBoarding';
import { surveyStore } from './SurveyStore';

const leave = () => {
  surveyStore.resetSurvey();
  navigationStore.resetTo('main');
};

/** For members who have answered the survey before. */
export default function SurveySubmitted() {
  const styles = useStyles();
  useScreenBackButton(
    useCallback(() => {
      leave();
      return true;
    }, []),
  );
  return (
    <View style={styles.page}>
      <Header title={translate('SURVEY_HEADER_TITLE')} onPress={leave} />
      <SurveyOnBoardingComponent
        image={feedbackImages.survey.surveySubmittedBeforeSvg}
        title={translate('SURVEY_SUBMITTED_BEFORE_TITLE')}
        subtitle={translate('SURVEY_SUBMITTED_BEFORE_SUBTITLE')}
        buttonText={translate('SURVEY_EXIT_BUTTON')}
        onPress={leave}
      />
    </View>
  );
}

const useStyles = createStyles(({ palette }) => ({
  page: { flex: 1, backgroundColor: palette.others.background },
}));
