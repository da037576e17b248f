import { config } from '@/core/config';

import { registry } from './registry';

export const renewalImages = registry(({ icon }) => ({
  goOnArrow: require('./pictures/chevron-gold.webp'),
  creditCardSvg: icon('card'),
  velkoraSvg: icon('velkora'),
  primeAlreadySubscribed: `${config.TV_URL}/UploadedImages/Prime/subscribtion/prime.png`,
  primeNotEligible: `${config.TV_URL}/UploadedImages/Prime/subscribtion/upgrade.png`,
  pointsPayment: {
    star: require('./pictures/star-gold.webp'),
    info: require('./pictures/info-gold.webp'),
  },
  cardsDelivery: {
    renewalStatus: require('./pictures/card-renewal.webp'),
    cardsDelivered: require('./pictures/card-delivered.webp'),
    deliveryRequested: require('./pictures/card-on-its-way.webp'),
    noAddresses: require('./pictures/no-addresses.webp'),
    plus: require('./pictures/plus-gold.webp'),
    warningWhite: require('./pictures/warning-white.webp'),
    warningBlack: require('./pictures/warning-white.webp'),
  },
}));
