import { observer } from 'mobx-react-lite';

import { showError } from '@/core/banner';
import { LoadingState } from '@/core/enums';
import { navigationStore } from '@/core/navigation';
import { translate } from '@/core/texts';
import { Button, Heading, Spinner } from '@/core/theme';
import { LoadFailed } from '@/ui/pages/LoadFailed';

import { CountRow } from '../../CountRow';
import { tripReserve } from '../../TripReserve';
import { nameOf } from '../../words';
import type { Booking } from './Booking';

/** The first step: how many campers of each age. */
export const CampCountStep = observer(function CampCountStep({ booking }: { booking: Booking }) {
  const { ageBracketsByCampId: brackets, states, getAgeBracketsByCampId } = tripReserve.openedCamp;
  const state = states.ageBracketsByCampId;

  const goOn = () => {
    if (booking.isEmpty) showError(translate('PLEASE_SELECT_AT_LEAST_ONE_CAMPER'));
    else booking.goOn();
  };

  return (
    <>
      <Heading>{translate('HOW_MANY_CAMPERS')}</Heading>
      {state === LoadingState.LOADING && brackets.length === 0 && <Spinner />}
      {state === LoadingState.ERROR && (
        <LoadFailed onRetry={() => getAgeBracketsByCampId(booking.camp.campId)} />
      )}
      {brackets.map(bracket => (
        <CountRow
          key={bracket.ageBracketId}
          name={nameOf(bracket)}
          count={booking.counts[bracket.ageBracketId] ?? 0}
          add={() => booking.count(bracket.ageBracketId, 1)}
          remove={() => booking.count(bracket.ageBracketId, -1)}
        />
      ))}
      <Button size="block" onPress={goOn}>
        {translate('CONTINUE')}
      </Button>
      <Button variant="text" onPress={() => navigationStore.resetTo('campusMain')}>
        {translate('BACK_TO_CAMPS')}
      </Button>
    </>
  );
});
