import { useState } from 'react';
import { View } from 'react-native';

import { useRouteParams } from '@/core/hooks';
import { isSameId } from '@/core/ids';
import { navigationStore } from '@/core/navigation';
import { translate } from '@/core/texts';
import { Button, createStyles, Typography } from '@/core/theme';
import Header from '@/ui/pages/Header';
import { ScreenContainerWithHeader } from '@/ui/pages/ScreenContainerWithHeader';

import { ChoiceRow } from '../ChoiceRow';
import { QuestionPreviewType, type QuestionOption } from '../questions';

export interface ChooseYourComplaintParams {
  questionTitle: string;
  questionOptions: QuestionOption[];
  selectedItems: number[];
  previewType?: string;
  sendYourComplaint(optionIds: number[]): void;
}

/** The options of one reason. */
export default function ChooseYourComplaintScreen() {
  const styles = useStyles();
  const {
    questionTitle,
    questionOptions = [],
    selectedItems = [],
    previewType,
    sendYourComplaint,
  } = useRouteParams('chooseYourComplaintScreen');
  const [chosen, setChosen] = useState(selectedItems);
  const isSingle = previewType === QuestionPreviewType.SINGLE_SELECT;

  const press = (id: number) => {
    if (chosen.includes(id)) setChosen(chosen.filter(other => !isSameId(other, id)));
    else setChosen(isSingle ? [id] : [...chosen, id]);
  };

  return (
    <ScreenContainerWithHeader noPadding headerRender={<Header />} containerStyles={styles.page}>
      <Typography accessibilityRole="header" style={styles.title}>
        {questionTitle}
      </Typography>
      {questionOptions.map(({ questionOptionId, text }) => (
        <ChoiceRow
          key={questionOptionId}
          text={text}
          isChosen={chosen.includes(questionOptionId)}
          onPress={() => press(questionOptionId)}
        />
      ))}
      <View style={styles.space} />
      <Button
        size="block"
        disabled={chosen.length === 0 && selectedItems.length === 0}
        onPress={() => {
          sendYourComplaint(chosen);
          navigationStore.back();
        }}
      >
        {translate('SAVE')}
      </Button>
    </ScreenContainerWithHeader>
  );
}

const useStyles = createStyles(({ spacing }) => ({
  page: { flexGrow: 1, gap: spacing(1.5), padding: spacing(2), paddingBottom: spacing(3) },
  title: { marginBottom: spacing(1), fontSize: 20, lineHeight: 28, fontWeight: '700' },
  space: { flexGrow: 1 },
}));
