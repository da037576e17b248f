import { registry } from './registry';

export const engagementImages = registry(({ icon, scene, wide }) => ({
  replace: require('./pictures/prize-arabic.webp'),
  replace_english: require('./pictures/prize-english.webp'),
  exitButton: require('./pictures/exit-red.webp'),
  referralGiftImage: require('./pictures/gift.webp'),
  brelioAppSVG: icon('fans'),
  wifiWheelSvg: wide('rays'),
  wheelCheckBox: icon('tick'),
  wheelNotAllowed: scene('wheelLocked'),
  wheelNotAllowedEng: scene('wheelLockedEnglish'),
  infoSVG: icon('info'),
  renewal: scene('cardRenewal'),
}));
