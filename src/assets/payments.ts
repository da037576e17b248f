import { registry } from './registry';

export const paymentsImages = registry(() => ({
  cashOnDelivery: require('./pictures/cash-tile.webp'),
  headerMenu: {
    kenyaHeaderLogo: require('./pictures/logo-plate.webp'),
    calendarr: require('./pictures/calendar-yellow.webp'),
    messages: require('./pictures/chat-gold.webp'),
    message: require('./pictures/chat-gold.webp'),
    points: require('./pictures/star-gold.webp'),
    offers: require('./pictures/tag-white.webp'),
    renew: require('./pictures/reload-gold.webp'),
    support: require('./pictures/phone-gold.webp'),
    qrcode: require('./pictures/qr-gold.webp'),
    notificationBellActive: require('./pictures/bell-yellow.webp'),
    notificationBellInActive: require('./pictures/bell-yellow.webp'),
  },
  RenewalPaymentScreen: {
    mPesaSuccessPayment: require('./pictures/paid-by-phone.webp'),
    velkoraLogo: require('./pictures/velkora-white.webp'),
    radioButtonEnabled: require('./pictures/tick-gold.webp'),
    velkoraLogoWhite: require('./pictures/velkora-white.webp'),
  },
}));
