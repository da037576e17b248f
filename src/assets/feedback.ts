import { registry } from './registry';

export const feedbackImages = registry(({ icon, scene, face }) => ({
  ratingFacilityHeaderDark: require('./pictures/logo-row-white.webp'),
  ratingFacilityHeaderLight: require('./pictures/logo-row-black.webp'),
  survey: {
    checkBox: icon('tickBox'),
    headerArrow: icon('arrowLeft'),
    emoji1Svg: face('faceVeryGood'),
    emoji2Svg: face('faceGood'),
    emoji3Svg: face('faceNormal'),
    emoji4Svg: face('faceBad'),
    emoji5Svg: face('faceVeryBad'),
    surveyHomeSvg: scene('clipboardStars'),
    surveySuccessSvg: scene('clipboardDone'),
    surveySubmittedBeforeSvg: scene('clipboardBefore'),
    modal: require('./pictures/offer-shield.webp'),
    modalOval: require('./pictures/offer-shield.webp'),
  },
}));
