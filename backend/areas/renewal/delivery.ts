import type { Request } from 'express';

import type { Club } from '../../club';
import { Refusal, requireServiceToken, say, signedInMember, type AreaRoutes } from '../../http';
import type { Person } from '../../people';
import { paidRenewal } from '../payments/renewals';

/** A membership card on its way, as the courier was told. */
interface Shipment {
  Package_Serial: string;
  Customer_ReferenceNumber: string;
  City: string;
  Neighborhood: string;
  Street: string;
  ServiceDate: string;
}

export const createShipments = (): Shipment[] => [];

/** How members want their new cards, by membership id: "delivery" or "pickup". */
const createCardRequests = () => new Map<string, string>();

/** The courier brings the card that comes with a paid renewal. */
export const isCardSent = (club: Club, person: Person): boolean =>
  !!paidRenewal(club, person) &&
  (club.part(createCardRequests).get(person.membershipId) === 'delivery' ||
    club
      .part(createShipments)
      .some(({ Customer_ReferenceNumber: owner }) => owner === person.membershipId));

/** The courier's price for every address, in Egyptian pounds. */
const SHIPPING_FEE = 75;

/** The courier who brings the membership cards, and what the main API knows of their delivery. */
export const delivery: AreaRoutes = ({ main, shipping }, club) => {
  shipping.get('/api/Shipping/CityZoneList', (request, response) => {
    requireServiceToken(club(), request);
    response.json({ data: { value: cities } });
  });

  shipping.post('/api/Shipping/GetExpectedCharges', (request, response) => {
    requireServiceToken(club(), request);
    response.json({ data: { value: { shippingFees: SHIPPING_FEE } } });
  });

  shipping.post('/api/Shipping/ShippingRequest', (request, response) => {
    requireServiceToken(club(), request);
    const shipment = readShipment(request, club());
    club().part(createShipments).push(shipment);
    response.json({ data: { value: { trackingNumber: `TV${shipment.Package_Serial}` } } });
  });

  main.post('/cards-delivery/create-transaction', (request, response) => {
    const { membershipId } = signedInMember(club(), request);
    const cards = club().part(createCardRequests);
    cards.set(membershipId, request.body.requestType);
    response.json({ data: { id: cards.size } });
  });

  main.get('/cards-delivery/users/:user/status', (request, response) => {
    const person = signedInMember(club(), request);
    response.json({ data: { status: isCardSent(club(), person) ? 'pending' : 'notRequested' } });
  });

  main.get('/governorates', (request, response) => {
    signedInMember(club(), request);
    response.json({
      data: governorates.map(({ id, english, arabic }) => ({
        governmentId: id,
        governmentName: say(request, english, arabic),
      })),
    });
  });

  main.get('/cards-delivery/addressess/:id/cost', (request, response) => {
    signedInMember(club(), request);
    response.json({ data: { cost: feeFor(Number(request.params.id)) } });
  });
};

function readShipment(request: Request, club: Club): Shipment {
  const [shipment, ...more] = request.body as Shipment[];
  const city = cities.find(({ code }) => code === shipment?.City);
  const isKnown =
    city?.zones.some(({ code }) => code === shipment.Neighborhood) &&
    club.person(shipment.Customer_ReferenceNumber);
  if (isKnown && !more.length && shipment.Package_Serial && shipment.Street) return shipment;
  throw new Refusal(422, { code: 422, message: 'The courier knows no such place' });
}

const governorates = [
  { id: 1, english: 'Cairo', arabic: 'القاهرة', fee: 60 },
  { id: 2, english: 'Giza', arabic: 'الجيزة', fee: 70 },
  { id: 3, english: 'Alexandria', arabic: 'الإسكندرية', fee: 95 },
  { id: 4, english: 'Dakahlia', arabic: 'الدقهلية', fee: 110 },
];

/** Saved addresses are priced too; those whose number is no governorate's cost as much as Cairo. */
const feeFor = (id: number): number =>
  (governorates.find(place => place.id === id) ?? governorates[0]).fee;

const cities = [
  {
    code: 'CAI',
    enName: 'Cairo',
    arName: 'القاهرة',
    zones: [
      { code: 'CAI-ZAM', enName: 'Zamalek', arName: 'الزمالك' },
      { code: 'CAI-MAA', enName: 'Maadi', arName: 'المعادي' },
      { code: 'CAI-NC', enName: 'New Cairo', arName: 'القاهرة الجديدة' },
    ],
  },
  {
    code: 'GIZ',
    enName: 'Giza',
    arName: 'الجيزة',
    zones: [
      { code: 'GIZ-DOK', enName: 'Dokki', arName: 'الدقي' },
      { code: 'GIZ-OCT', enName: '6th of October', arName: 'السادس من أكتوبر' },
    ],
  },
  {
    code: 'ALX',
    enName: 'Alexandria',
    arName: 'الإسكندرية',
    zones: [
      { code: 'ALX-SMO', enName: 'Smouha', arName: 'سموحة' },
      { code: 'ALX-STA', enName: 'Stanley', arName: 'ستانلي' },
    ],
  },
];
