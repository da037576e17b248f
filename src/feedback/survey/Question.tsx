import { View } from 'react-native';

import { isSameId } from '@/core/ids';
import { translate } from '@/core/texts';
import { createStyles, Typography } from '@/core/theme';
import { TextField } from '@/ui/fields/TextField';

import { ChoiceRow } from '../ChoiceRow';
import { QuestionPreviewType, QuestionType } from '../questions';
import type { PageValue, SurveyQuestion } from './page';
import { Rating } from './Rating';
import { SliderRatingComponent } from './SliderRating';

interface QuestionProps {
  question: SurveyQuestion;
  value: PageValue | undefined;
  /** Another answer stands in the place of this one. */
  isDimmed: boolean;
  onChange(value: PageValue): void;
}

/** A question and what it is answered with. */
export function Question(props: QuestionProps) {
  const styles = useStyles();
  const { title, description } = props.question;
  return (
    <View style={styles.block}>
      <Typography accessibilityRole="header" style={styles.title}>
        {title}
      </Typography>
      {!!description && <Typography color="onSurfaceMediumEmphasis">{description}</Typography>}
      <View style={styles.input}>
        <Input {...props} />
      </View>
    </View>
  );
}

function Input({ question, value, isDimmed, onChange }: QuestionProps) {
  const { type, previewType, title } = question;
  const number = typeof value === 'number' ? value : undefined;
  switch (type) {
    case QuestionType.MCQ:
      return <Options question={question} value={value} isDimmed={isDimmed} onChange={onChange} />;
    case QuestionType.TEXT:
      return <Texts question={question} value={value} isDimmed={isDimmed} onChange={onChange} />;
    case QuestionType.RATING:
      switch (previewType) {
        case QuestionPreviewType.SLIDER:
          return (
            <SliderRatingComponent
              label={title}
              value={number}
              isDimmed={isDimmed}
              onChange={onChange}
            />
          );
        case QuestionPreviewType.EMOJI:
        case QuestionPreviewType.NUMBERING:
          return <Rating previewType={previewType} value={number} onChange={onChange} />;
      }
  }
  return null;
}

function Options({ question, value, isDimmed, onChange }: QuestionProps) {
  const { previewType, questionOptions = [] } = question;
  const isMultiple = previewType === QuestionPreviewType.MULTIPLE_SELECT;
  const chosen = Array.isArray(value) ? value : [value];

  const toggle = (pressed: number) =>
    questionOptions
      .map(({ questionOptionId }) => questionOptionId)
      .filter(id => chosen.includes(id) !== isSameId(id, pressed));

  return questionOptions.map(({ questionOptionId: id, text }) => (
    <ChoiceRow
      key={id}
      isRadio={!isMultiple}
      text={text}
      isChosen={chosen.includes(id)}
      isDimmed={isDimmed}
      onPress={() => onChange(isMultiple ? toggle(id) : id)}
    />
  ));
}

function Texts({ question, value, isDimmed, onChange }: QuestionProps) {
  const texts = typeof value === 'object' && !Array.isArray(value) ? value : {};
  const count = question.textFieldCount || 1;
  const label = translate('SURVEY_ANSWER_PLACEHOLDER');
  return Array.from({ length: count }, (_, position) => (
    <TextField
      key={position}
      label={count > 1 ? `${label} ${position + 1}` : label}
      autoCapitalize="none"
      multiline={count === 1}
      editable={!isDimmed}
      value={texts[position] ?? ''}
      onChangeText={text => onChange({ ...texts, [position]: text })}
    />
  ));
}

const useStyles = createStyles(({ spacing }) => ({
  block: { gap: spacing(1) },
  title: { fontSize: 20, lineHeight: 28, fontWeight: '700' },
  input: { gap: spacing(1.5), marginTop: spacing(2) },
}));
