import { observer } from 'mobx-react-lite';
import { useLayoutEffect } from 'react';
import { View } from 'react-native';

import { feedbackImages } from '@/assets/feedback';
import { navigationStore } from '@/core/navigation';
import { translate } from '@/core/texts';
import { Button, createStyles, ExtendedSVG, Heading, Typography, useTheme } from '@/core/theme';
import ComponentWithLoading from '@/ui/pages/ComponentWithLoading';
import { ScreenContainerWithHeader } from '@/ui/pages/ScreenContainerWithHeader';

import { SurveyHeader } from './SurveyHeader';
import { SurveyMissing } from './SurveyMissing';
import { SurveyErrorReason, surveyStore } from './SurveyStore';
import SurveySubmitted from './SurveySubmitted';

/** Invites to the survey. */
const SurveyModal = observer(function SurveyModal() {
  const styles = useStyles();
  const { palette } = useTheme();
  const { survey, errorReason, isLoadingSurvey } = surveyStore;

  // Before anything is painted, or the last visit's page would flash up.
  useLayoutEffect(() => {
    if (!surveyStore.survey) void surveyStore.getActiveSurvey();
  }, []);

  if (!survey?.questions.length && !isLoadingSurvey) {
    const isAnswered = errorReason === SurveyErrorReason.SURVEY_ALREADY_SUBMITTED;
    return isAnswered ? <SurveySubmitted /> : <SurveyMissing />;
  }
  return (
    <ScreenContainerWithHeader
      noPadding
      headerRender={<SurveyHeader />}
      containerStyles={styles.page}
    >
      <ComponentWithLoading isLoading={!survey}>
        <View style={styles.words}>
          <ExtendedSVG
            svgFile={feedbackImages.survey.surveyHomeSvg}
            color={palette.primary.value}
            width={180}
            height={180}
          />
          <Heading>{survey?.title}</Heading>
          <Typography textAlign="center" style={{ fontWeight: '700' }}>
            {translate('MODAL_SURVEY_TEXT')}
          </Typography>
        </View>
        <Button style={styles.button} onPress={() => navigationStore.replace('survey')}>
          {survey?.description || translate('START_SURVEY_BUTTON_TITLE')}
        </Button>
      </ComponentWithLoading>
    </ScreenContainerWithHeader>
  );
});

export default SurveyModal;

const useStyles = createStyles(({ spacing }) => ({
  page: { flexGrow: 1, alignItems: 'center', paddingBottom: 40 },
  words: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing(2),
    padding: spacing(3),
  },
  button: { width: '90%' },
}));
