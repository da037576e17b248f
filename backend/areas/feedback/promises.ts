import type { Promises } from '../../http';

export const feedbackPromises: Promises = {
  main: {
    'GET /chat/working-hours': 'startTime? endTime?',
    'GET /surveys': 'surveyId title description?',
    'GET /surveys/:surveyId': `questionsForm questionsFormId questions questionId title description? type
      previewType? isMandatory? isOther? isNotApplicable? textFieldCount#? questionOptions? questionOptionId
      text`,
    'POST /surveys/:surveyId/responses': '',
  },
};
