import { segment, type Id } from '@/core/api/endpoints/encode';

/** Customer service. */
export const feedbackEndpoints = {
  getWorkingHours: '/chat/working-hours',
};

export const surveyEndpoints = {
  surveys: '/surveys',
  getSurveyById: (surveyId: Id) => `/surveys/${segment(surveyId)}`,
  submitSurvey: (surveyId: Id) => `/surveys/${segment(surveyId)}/responses`,
};
