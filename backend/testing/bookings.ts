import { book as bookCamp, type Reservation as CampReservation } from '../areas/camps/reservations';
import { bookingsOf, dayIn, instalmentsOf } from '../areas/sports/bookings';
import { book as bookTrip, type Reservation } from '../areas/trips/reservations';
import type { Club } from '../club';

const MEMBER = '1001_1';

/** A day by the sea for one, which isn't paid yet: 650.10 EGP. */
export const bookADay = (club: Club): Reservation =>
  bookTrip(club, club.person(MEMBER)!, {
    mainFileNumber: MEMBER,
    tripId: 1,
    clubBranchId: 1,
    creationSourceId: 2,
    reservationListModel: [
      {
        ageBracketId: 1,
        travellerFileNumber: MEMBER,
        amount: '650.1',
        selectedPriceList: [{ id: 11111 }],
      },
    ],
  });

/** What Youssef's place in the desert takes, as the app asks for it: 3450.10 EGP. */
export const desertCamp = {
  mainFileNumber: MEMBER,
  campId: 1,
  creationSourceId: 2,
  email: 'karim@example.com',
  phoneNumber: '01001234567',
  camperListModel: [
    {
      title: 'Child 1',
      ageBracketId: 2,
      camperTypeId: 1,
      medicalIssueId: 1,
      gradeId: 3,
      teamsAgeBracketId: 11,
      amount: 3450.1,
      medicalNotes: '',
      camperFileNumber: '1001_3',
      camperNameAr: '',
      camperNameEn: '',
      camperMobileNumber: '',
      camperSelectedPrices: [{ id: 5212, name: 'Tent for four', amount: 3450.1 }],
      sequence: '3',
    },
  ],
};

export const bookACamp = (club: Club): CampReservation =>
  bookCamp(club, club.person(MEMBER)!, desertCamp);

/** What another phone books for somebody who is registered for a sport: 300 EGP, in the cart. */
export function bookElsewhere(club: Club, registrationId: string): void {
  bookingsOf(club).reservations.push({
    id: 'elsewhere',
    registrationId,
    from: dayIn(1),
    to: dayIn(1),
    // Before any court opens.
    slots: [
      {
        dayId: 1,
        fromHour: 5,
        fromMinute: 0,
        toHour: 6,
        toMinute: 0,
        courtId: '',
        courtName: ['', ''],
      },
    ],
    title: ['Booked elsewhere', 'محجوز من هاتف آخر'],
    isCanceled: false,
    instalments: instalmentsOf(300),
  });
}
