import type { Promises } from '../../http';

export const renewalPromises: Promises = {
  main: {
    'POST /cards-delivery/create-transaction': '',
    'GET /cards-delivery/users/:user/status': 'status',
    'GET /cards-delivery/addressess/:id/cost': 'cost',
    'GET /governorates': 'governmentId governmentName',
  },
  shipping: {
    'GET /api/Shipping/CityZoneList': 'value code arName enName zones',
    'POST /api/Shipping/GetExpectedCharges': 'value shippingFees',
    'POST /api/Shipping/ShippingRequest': '',
  },
  tv: {
    'GET /AccessControl/Members/GetToBeSeperatedMembers':
      'fileNumber personNameEnglish personNameArabic dateofBirth? separationFee#?',
    'POST /Payment/checkout': 'transaction link',
  },
};
