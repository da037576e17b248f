import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { View } from 'react-native';

import { translate } from '@/core/texts';
import { Button, createStyles, Typography } from '@/core/theme';
import { TextField } from '@/ui/fields/TextField';

import { ChoiceRow } from '../ChoiceRow';
import { QuestionType } from '../questions';
import { mayPass, pageOf, recordOf, type Page, type SurveyQuestion } from './page';
import { Question } from './Question';
import { surveyStore } from './SurveyStore';

/** The page of one question, as it was left; the next question gets a page of its own. */
export const QuestionPage = observer(function QuestionPage({
  question,
}: {
  question: SurveyQuestion;
}) {
  const styles = useStyles();
  const { answers, currentQuestionIndex, isSubmittingSurvey, survey } = surveyStore;
  const record = answers[question.questionId];
  const [page, setPage] = useState(() => pageOf(record));
  const number = currentQuestionIndex + 1;
  const count = survey?.questions.length ?? 0;
  const isLast = number === count;

  const choose = (choice: Page['choice']) =>
    setPage(({ otherText, choice: before }) =>
      before === choice ? { otherText } : { otherText, choice },
    );

  const goOn = () => {
    surveyStore.answerQuestion(recordOf(question, page));
    if (isLast) return surveyStore.submitSurveyResponse();
    surveyStore.increamentQuestionIndex();
  };

  return (
    <View style={styles.page}>
      <View
        accessibilityRole="progressbar"
        aria-valuemin={0}
        aria-valuemax={count}
        aria-valuenow={number}
        style={styles.track}
      >
        <View style={[styles.way, { width: `${(number / count) * 100}%` }]} />
      </View>
      <Typography variant="body2" textAlign="center" color="onSurfaceMediumEmphasis">
        {`${translate('SURVEY_QUESTION_NUMBER')} ${number} ${translate('SURVEY_FROM')} ${count}`}
      </Typography>
      <Question
        question={question}
        value={page.value}
        isDimmed={!!page.choice}
        onChange={value => setPage(({ otherText }) => ({ otherText, value }))}
      />
      {question.isOther && question.type !== QuestionType.TEXT && (
        <ChoiceRow
          text={translate('ANOTHER_ANSWER_TITLE')}
          isChosen={page.choice === 'other'}
          isDimmed={page.value !== undefined || page.choice === 'notApplicable'}
          onPress={() => choose('other')}
        />
      )}
      {page.choice === 'other' && (
        <View style={styles.other}>
          <Typography variant="body2">{translate('SURVEY_QUESTION_TITLE')}</Typography>
          <TextField
            label={translate('SURVEY_ANSWER_PLACEHOLDER')}
            autoCapitalize="none"
            value={page.otherText}
            onChangeText={otherText => setPage(current => ({ ...current, otherText }))}
          />
        </View>
      )}
      {question.isNotApplicable && (
        <ChoiceRow
          text={translate('SURVEY_NOT_ELIGIBLE')}
          isChosen={page.choice === 'notApplicable'}
          onPress={() => choose('notApplicable')}
        />
      )}
      <View style={styles.space} />
      <Button
        size="block"
        disabled={!record && !mayPass(question, page)}
        isLoading={isSubmittingSurvey}
        onPress={goOn}
      >
        {translate(isLast ? 'SURVEY_SEND_ANSWERS' : 'SURVEY_NEXT_QUESTION')}
      </Button>
    </View>
  );
});

const useStyles = createStyles(({ palette, spacing }) => ({
  page: { flexGrow: 1, gap: spacing(2), padding: spacing(2), paddingBottom: spacing(3) },
  track: {
    alignSelf: 'center',
    width: '90%',
    height: 2,
    backgroundColor: palette.others.outlineMain,
  },
  way: { height: '100%', backgroundColor: palette.primary.value },
  other: { gap: spacing(1) },
  space: { flexGrow: 1 },
}));
