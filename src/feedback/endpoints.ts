/** Customer service. */
export const feedbackEndpoints = {
  getWorkingHours: '/chat/working-hours',
};
