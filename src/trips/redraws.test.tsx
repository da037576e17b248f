import { cleanup, fireEvent, render, screen } from '@testing-library/react';
import { observable } from 'mobx';

import { ChipRow } from './ChipRow';
import { PictureCard } from './PictureCard';
import { tripReserve } from './TripReserve';
import { TravellerKind } from './trips/reservation/Traveller';
import { TravellersStep } from './trips/reservation/TravellersStep';
import { TripList } from './trips/TripList';
import type { Trip } from './types';

// What there is much of, and what takes a slow phone long to draw.
jest.mock('./PictureCard', () => ({ PictureCard: jest.fn(() => null) }));
jest.mock('./ChipRow', () => ({ ChipRow: jest.fn(() => null) }));
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual<object>('@react-navigation/native'),
  useFocusEffect: () => {},
}));

afterEach(cleanup);

test('a letter in the search draws none of the trips anew', () => {
  const titles = ['Dahab', 'Luxor', 'Aswan'];
  tripReserve.catalogue.allTrips = titles.map((tripTitleEnglish, tripId): Trip => ({
    tripId,
    tripTitleEnglish,
  }));
  const nothing = () => {};
  render(
    <TripList
      tab="TRIPS"
      queries={observable.object({})}
      pressDetails={nothing}
      pressRate={nothing}
    />,
  );
  expect(PictureCard).toHaveBeenCalledTimes(3);
  fireEvent.change(screen.getByRole('searchbox'), { target: { value: 'a' } });
  expect(screen.getByRole<HTMLInputElement>('searchbox').value).toBe('a');
  expect(PictureCard).toHaveBeenCalledTimes(3);
});

test('a letter in a traveller’s name draws none of the choices anew', () => {
  const { form, opened } = tripReserve;
  const price = [{ priceId: 1, ageBracketId: 1, travelerTypeId: 1, amount: 5 }];
  opened.ageBracketsByTripId = [{ ageBracketId: 1, toAge: 99 }];
  opened.groupedFeatures = [
    {
      featureTypeId: 1,
      featureTypeName: 'Pass',
      perTraveller: true,
      features: [{ featureId: 1, featureTypeId: 1, maxSelectCount: 1, price }],
    },
  ];
  form.open({ tripId: 1 });
  form.count(1, 1);
  form.count(1, 1);
  form.toTravellers();
  form.travellers.forEach(traveller => traveller.tick(TravellerKind.VISITOR));
  render(<TravellersStep />);
  expect(ChipRow).toHaveBeenCalledTimes(2);
  const [name] = screen.getAllByLabelText<HTMLInputElement>('NAME');
  fireEvent.change(name, { target: { value: 'Dina' } });
  expect(form.travellers[0].visitorName).toBe('Dina');
  expect(ChipRow).toHaveBeenCalledTimes(2);
});
