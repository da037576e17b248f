import type { Promises } from '../../http';

const NOTICE = `notificationId# title body createdAt? seen? type entityType? entityId? imageURL? link?
  showTitle? channelId?`;

export const notificationsPromises: Promises = {
  main: {
    'GET /users/me/notifications': NOTICE,
    'GET /notifications': NOTICE,
    'POST /users/me/notifications/:id/seen': '',
    'PUT /users/notification-counter-reset-time': '',
    'PUT /users/fcmToken': '',
  },
};
