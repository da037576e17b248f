import { pictureAddress, signedInMember, type AreaRoutes } from '../../http';

const DAY = 24 * 60 * 60 * 1000;

const catalogue = [
  {
    campId: 1,
    campTitleEnglish: 'Desert sports camp',
    campTitleArabic: 'معسكر الصحراء الرياضي',
    campTypeId: 1,
    campType: { nameEnglish: 'Overnight', nameArabic: 'مبيت', emergencyContactRequired: true },
    picture: 'camp-desert',
    leavesIn: 24,
    days: 5,
  },
];

/** Camps of the club. */
export const camps: AreaRoutes = ({ apic }, club) => {
  apic.get('/Travel/api/Camp/GetALlActiveCamp', (request, response) => {
    response.json(
      catalogue.map(({ picture, leavesIn, days, ...camp }) => ({
        ...camp,
        coverImage: pictureAddress(request, picture),
        departureDate: new Date(Date.now() + leavesIn * DAY).toISOString(),
        returnDate: new Date(Date.now() + (leavesIn + days) * DAY).toISOString(),
      })),
    );
  });
  // Nobody can book one here yet.
  apic.get('/Travel/api/CampReservation/GetMemeberReservation/:fileNumber', (request, response) => {
    signedInMember(club(), request);
    response.json([]);
  });
};
