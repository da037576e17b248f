import { memberStore } from '@/account/member/MemberStore';
import { showFailure } from '@/core/failure';
import { facilityRatingStore } from '@/facilities/FacilityRatingStore';
import { RatingForm } from '@/feedback/rating/RatingForm';
import { recordOf } from '@/feedback/survey/page';
import { surveyStore } from '@/feedback/survey/SurveyStore';

import type { Change } from './change';

export const feedbackChanges: Change[] = [
  {
    route: 'main POST /tvk/call',
    member: null,
    press: () =>
      memberStore.callBacks
        .sendCustomerServiceRequest({
          name: 'Nour',
          tvkBranchId: 1,
          phoneNumber: '+201001234599',
        })
        .catch(showFailure),
    isUnknown: true,
  },
  {
    route: 'main POST /surveys/:surveyId/responses',
    prepare: async () => {
      await surveyStore.getActiveSurvey();
      for (const question of surveyStore.survey!.questions) {
        surveyStore.answerQuestion(recordOf(question, { value: 1, otherText: '' }));
      }
    },
    press: surveyStore.submitSurveyResponse,
  },
  {
    route: 'main POST /facilities/questions-forms/:formId/responses',
    prepare: () => facilityRatingStore.getFacilityForm(101),
    press: () => {
      const form = new RatingForm(facilityRatingStore.selectedFacilityForm!);
      form.setScore(2);
      form.setReasons(form.reasonQuestions[0], [22, 21]);
      form.setNote('Cold showers');
      return facilityRatingStore.submitFacilityRating(form.answers);
    },
    isRepeatable: true,
  },
];
