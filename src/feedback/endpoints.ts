import { segment } from '@/core/api/endpoints/encode';
import type { Id } from '@/core/ids';

/** Customer service. */
export const feedbackEndpoints = {
  getWorkingHours: '/chat/working-hours',
};

export const surveyEndpoints = {
  surveys: '/surveys',
  getSurveyById: (surveyId: Id) => `/surveys/${segment(surveyId)}`,
  submitSurvey: (surveyId: Id) => `/surveys/${segment(surveyId)}/responses`,
};
