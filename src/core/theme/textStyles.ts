import { Dimensions, Platform, type TextStyle } from 'react-native';

import { isRTL } from '@/platform/direction';

import { fontSize } from './scale';

const font = (android: string, ios: string) => (Platform.OS === 'ios' ? ios : android);

const screen = Dimensions.get('screen');
const isTall = Math.hypot(screen.width, screen.height) >= 800 && screen.height > 2.2 * screen.width;

/** Fixed colours and fonts, for what looks the same in every theme. */
export const StyleConstants = {
  bahijFont: font('Bahij Fedra Arabic-Regular', 'Bahij Fedra Arabic'),
  bahijBoldFont: font('Bahij Fedra Arabic-Bold', 'Bahij Fedra Arabic'),
  nasserFont: font('nasser', 'Nasser'),
  opnSansFont: font('OpenSans-Regular', 'Open Sans'),
  OpenSansBold: font('OpenSans-Bold', 'Open Sans'),
  bukraFont: font('Bukra-Light', 'Bukra Light'),
  bukraBold: font('Bukra-Bold', 'Bukra Bold'),
  black: '#141414',
  darkBlack: '#000',
  white: '#ffffff',
  grey: 'grey',
  red: 'red',
  transparent: 'transparent',
  lightGrey: '#F0F0F0',
  darkGrey: '#313131',
  textGreyColor: '#919191',
  lighterGrey: '#919191',
  primary: '#FFCC00',
  primaryYellow: '#FDD62F',
  primaryColor: '#FDD62F',
  paymentCardBg: '#242424',
  errorText: '#EB5757',
  darkOrange: '#FAA21B',
  dartRed: '#C42126',
  lightRed: '#f3775f',
  hyperlink: '#2F80ED',
  disabledButton: '#ACACAC',
  whiteWithOpacityEight: 'rgba(255,255,255,0.81)',
  whiteWithOpacityFive: 'rgba(255,255,255,0.54)',
  center: 'center',
  start: 'flex-start',
  bold: '800',
  largeText: 22 + (isTall ? 3 : 0),
} as const;

const heading = isRTL ? StyleConstants.bahijFont : StyleConstants.bukraFont;
const body = isRTL ? StyleConstants.nasserFont : StyleConstants.opnSansFont;
const numeric = StyleConstants.opnSansFont;

/** Text presets for components that style text without the theme. */
export const TextStyles = {
  h1Style: { fontFamily: heading, fontSize: 24 },
  h2Style: { fontFamily: heading, fontSize: 20 },
  h3Style: { fontFamily: heading, fontSize: 14, color: '#ffffff' },
  h4Style: { fontFamily: heading, fontSize: 15 },
  pStyle: { fontFamily: body, fontSize: 12, color: '#ffffff' },
  pBahijStyle: { fontFamily: heading, fontSize: 12 },
  subTitleStyle: { fontFamily: body, fontSize: 13, fontWeight: isRTL ? '800' : 'normal' },
  secondarySubTitleStyle: { fontFamily: body, fontSize: 11 },
  btnStyle: { fontFamily: body, fontSize: fontSize(14) },
  numericSubStyle: { fontFamily: numeric, fontSize: 16 },
  numericSmallStyle: { fontFamily: numeric, fontSize: 11 },
  numericBoldStyle: { fontFamily: StyleConstants.OpenSansBold, fontSize: 23 },
  numericBoldSmallStyle: { fontFamily: numeric, fontSize: fontSize(14), fontWeight: 'bold' },
} satisfies Record<string, TextStyle>;
