import { academiesImages } from './academies';
import { images } from './images';
import { registry } from './registry';

export const sportsImages = registry(({ icon }) => ({
  cart: icon('cart'),
  newSrs: {
    reserveVideoPlaceholder: require('./pictures/padel.webp'),
    SrsSportTemp: icon('ball'),
    deleteItem: images.checkout.deleteItem,
    calendarSvg: academiesImages.academeis.calendarSvg,
  },
}));
