import { observer } from 'mobx-react-lite';

import { isSameId, type Id } from '@/core/ids';
import { translate } from '@/core/texts';
import { Button, Heading, Spinner, useTheme } from '@/core/theme';

import { TotalRow } from '../../TotalRow';
import { tripReserve } from '../../TripReserve';
import { FeatureRow } from './FeatureRow';
import { dayUseOffer, payerOf } from './prices';
import { RoomBlock } from './RoomBlock';
import { sendReservation } from './send';
import { TermsAndConditionsSection } from './TermsAndConditionsSection';
import { TravellerForm } from './TravellerForm';

/** The second step of a reservation: who comes along, and what they take. */
export const TravellersStep = observer(function TravellersStep() {
  const { palette } = useTheme();
  const { form } = tripReserve;
  const isWaiting = form.isByRooms && form.RoomTraveller.length === 0;

  return (
    <>
      <Heading>{translate('SELECT_TRAVELLERS_RESERVATIONS_DETAILS')}</Heading>
      {form.isByRooms
        ? form.RoomTraveller.map((room, index) => <RoomBlock key={index} room={room} />)
        : form.travellers.map((traveller, index) => (
            <TravellerForm
              key={traveller.title}
              traveller={traveller}
              title={`${translate(isAdult(traveller.ageBracketId) ? 'ADULT_NO' : 'CHILD_NO')} ${index + 1}`}
              offerTo={dayUseOffer}
            />
          ))}
      {isWaiting ? (
        <Spinner color={palette.primary.value} />
      ) : (
        <>
          {!form.isByRooms && <SharedFeatures />}
          <TotalRow form={form} />
          <TermsAndConditionsSection />
          <Button
            size="block"
            // A step back and forth must not book twice.
            isLoading={form.createReservationLoading}
            onPress={sendReservation}
          >
            {translate('CONTINUE')}
          </Button>
        </>
      )}
    </>
  );
});

function isAdult(ageBracketId: Id): boolean {
  const { mainAdult, otherAdult } = tripReserve.catalogue;
  return [mainAdult, otherAdult].some(bracket => isSameId(bracket, ageBracketId));
}

/** What everybody on a day trip takes: one thing at most, whatever its group. */
const SharedFeatures = observer(function SharedFeatures() {
  const { form, opened } = tripReserve;
  const chosen = form.Features ? [form.Features] : [];
  return opened.groupedFeatures
    .filter(({ perTraveller }) => !perTraveller)
    .map(group => (
      <FeatureRow
        key={group.featureTypeId}
        group={group}
        chosen={chosen}
        payers={form.travellers.map(traveller => payerOf(traveller, form.terms))}
        onChange={features => (form.Features = features.at(-1) ?? null)}
      />
    ));
});
