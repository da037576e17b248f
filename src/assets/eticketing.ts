import { registry } from './registry';

export const eticketingImages = registry(({ icon }) => ({
  eticketing: {
    eticketingHome: require('./pictures/tickets.webp'),
    addContact: require('./pictures/user-add-gold.webp'),
    qrCode: require('./pictures/qr-gold.webp'),
    AddReservation: require('./pictures/reserve.webp'),
    info: icon('info'),
    grid: icon('grid'),
    list: icon('menu'),
    pay: icon('card'),
    Bell: icon('bell'),
    FillWallet: icon('walletAdd'),
  },
}));
