import { observer } from 'mobx-react-lite';
import { View } from 'react-native';

import { images } from '@/assets/images';
import { navigationStore } from '@/core/navigation';
import { translate } from '@/core/texts';
import { createStyles, ExtendedSVG, Typography, useTheme } from '@/core/theme';
import type { FacilityQuestion } from '@/facilities/FacilityRatingStore';
import { isRTL } from '@/platform/direction';
import { TextField } from '@/ui/fields/TextField';

import { ChoiceRow } from '../ChoiceRow';
import { isSelfSelect, type RatingForm } from './RatingForm';

/** What should become better, for members who aren't content. */
export const RatingWithReasonsComponent = observer(function RatingWithReasonsComponent({
  form,
}: {
  form: RatingForm;
}) {
  const styles = useStyles();
  const { palette } = useTheme();

  const open = (question: FacilityQuestion) =>
    navigationStore.navigateTo('chooseYourComplaintScreen', {
      questionTitle: question.title,
      questionOptions: question.questionOptions ?? [],
      selectedItems: form.reasonsFor(question),
      previewType: question.previewType,
      sendYourComplaint: ids => form.setReasons(question, ids),
    });

  return (
    <View style={styles.list}>
      <Typography style={styles.heading}>{translate('IMPROVE_THE_SERVICES_TEXT')}</Typography>
      {form.reasonQuestions.map(question => {
        const chosen = form.reasonsFor(question);
        const texts = (question.questionOptions ?? [])
          .filter(({ questionOptionId }) => chosen.includes(questionOptionId))
          .map(({ text }) => text);
        return (
          <ChoiceRow
            key={question.questionId}
            text={question.title}
            isChosen={chosen.length > 0}
            isRequired={question.isMandatory}
            details={isSelfSelect(question) ? undefined : texts.join(',')}
            onPress={() => (isSelfSelect(question) ? form.toggle(question) : open(question))}
            end={
              !isSelfSelect(question) && (
                <ExtendedSVG
                  svgFile={images.sideMenu.arrowIconLeft}
                  color={palette.others.onSurfaceMediumEmphasis}
                  width={20}
                  height={20}
                  style={{ transform: [{ scaleX: isRTL ? 1 : -1 }] }}
                />
              )
            }
          />
        );
      })}
    </View>
  );
});

/** A note in the member's own words. */
export const RatingWithAnotherReasonComponent = observer(function RatingWithAnotherReasonComponent({
  form,
}: {
  form: RatingForm;
}) {
  const styles = useStyles();
  return (
    <View style={styles.list}>
      <ChoiceRow text={translate('NOTES')} isChosen={form.isNoteTicked} onPress={form.toggleNote} />
      {form.isNoteTicked && (
        <TextField
          multiline
          label={translate('RATING_FACILITY_NOTE')}
          value={form.note}
          onChangeText={form.setNote}
        />
      )}
    </View>
  );
});

const useStyles = createStyles(({ spacing }) => ({
  list: { gap: spacing(1.5) },
  heading: { fontWeight: '700' },
}));
