import { accountOwner, Refusal, say, signedInMember, type AreaRoutes } from '../../http';
import { requirePhone } from './people';

interface Address {
  memberAddressId: number;
  userId: number;
  governorateId: number;
  [field: string]: unknown;
}

/** Where members have their cards delivered. */
const createAddresses = (): Address[] => [
  {
    memberAddressId: 1,
    userId: 501,
    addressCategoryId: 1,
    addressDetails: '14 Hassan Sabry Street, flat 5',
    governorateId: 1,
    landmark: 'Opposite the library',
    zone: 'Zamalek',
    mobileNumber: '01001234561',
    lat: null,
    long: null,
    main: true,
  },
];

/** What the club does for a member besides keeping the record. */
export const services: AreaRoutes = ({ main }, club) => {
  // The way back for members whose limited access has ended.
  main.get('/users/kyc-application', (request, response) => {
    const person = accountOwner(club(), request);
    const host = `${request.protocol}://${request.get('host')}`;
    response.json({ data: { url: `${host}/pages/kyc?member=${person.membershipId}` } });
  });

  main.post('/tvk/call', (request, response) => {
    if (!request.body.name) throw incomplete();
    const phoneNumber = requirePhone(request, request.body.phoneNumber);
    const { leads } = club();
    // From now on they are known, and can sign in.
    if (!leads.some(lead => lead.phoneNumber === phoneNumber)) {
      leads.push({ id: leads.length + 1, fullName: request.body.name, phoneNumber });
    }
    response.json({
      data: {},
      message: say(request, 'We will call you back soon.', 'سنتصل بك قريبًا.'),
    });
  });

  for (const [who, path] of [
    ['member', '/users/me/brelioApp/signature'],
    ['guest', '/users/guest/brelioApp/signature'],
  ]) {
    main.get(path, (request, response) => {
      if (who === 'member') signedInMember(club(), request);
      response.json({ data: { brelioSignature: `${who}.${request.query.device_uuid}` } });
    });
  }

  main.get('/address/:userId', (request, response) => {
    const { userId } = signedInMember(club(), request);
    response.json({
      data: club()
        .part(createAddresses)
        .filter(kept => kept.userId === userId),
    });
  });

  main.post('/address', (request, response) => {
    const { userId } = signedInMember(club(), request);
    const addresses = club().part(createAddresses);
    const memberAddressId = Math.max(0, ...addresses.map(kept => kept.memberAddressId)) + 1;
    addresses.push({ memberAddressId, userId, main: false, ...asKept(request.body) });
    response.json({ data: {} });
  });

  main.put('/address/:addressId', (request, response) => {
    const { userId } = signedInMember(club(), request);
    const address = club()
      .part(createAddresses)
      .find(
        kept => kept.userId === userId && kept.memberAddressId === Number(request.params.addressId),
      );
    if (!address) throw unknownAddress();
    Object.assign(address, asKept(request.body), { main: request.body.main });
    response.json({ data: {} });
  });

  main.get('/address/:addressId/delete', (request, response) => {
    const { userId } = signedInMember(club(), request);
    const addresses = club().part(createAddresses);
    const index = addresses.findIndex(
      kept => kept.userId === userId && kept.memberAddressId === Number(request.params.addressId),
    );
    if (index < 0) throw unknownAddress();
    addresses.splice(index, 1);
    response.json({ data: {} });
  });
};

const asKept = (sent: Record<string, unknown>) => ({
  addressCategoryId: sent.home,
  addressDetails: sent.name,
  governorateId: Number(sent.shipping_id),
  landmark: sent.landmark,
  zone: sent.zone,
  mobileNumber: sent.mobile_number,
  lat: sent.lat,
  long: sent.long,
});

const incomplete = () => new Refusal(422, { code: 'INCOMPLETE', message: 'Fields are missing' });
const unknownAddress = () => new Refusal(404, { code: 'NOT_FOUND', message: 'No such address' });
