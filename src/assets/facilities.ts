import { registry } from './registry';

export const facilitiesImages = registry(({ icon }) => ({
  navigator: require('./pictures/compass-gold.webp'),
  Rectangle: require('./pictures/line-grey.webp'),
  exit: require('./pictures/close-grey.webp'),
  timeSVG: icon('clock'),
  shareSVG: icon('share'),
  wifi: {
    header: require('./pictures/wifi.webp'),
    arrowSVG: icon('chevronLeft'),
    wifiIcon: require('./pictures/wifi-off-white.webp'),
    wifiIconYellow: require('./pictures/wifi-off-white.webp'),
    subscriptionPeriod: icon('calendar'),
    devicesNumber: icon('devices'),
    arrowDropdown: icon('chevronDown'),
    clockSVG: icon('clock'),
  },
}));
