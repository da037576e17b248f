import { observer } from 'mobx-react-lite';

import { navigationStore } from '@/core/navigation';
import { translate } from '@/core/texts';
import { Button, Heading } from '@/core/theme';
import { SelectField } from '@/ui/fields/SelectField';

import { showInfo } from '@/core/banner';
import { isSameId, type Id } from '@/core/ids';
import { CountRow } from '../../CountRow';
import { tripReserve } from '../../TripReserve';
import type { AvailableRoom } from '../../types';
import { nameOf } from '../../words';
import { isFull, placesLeft } from './features';

/** The first step of a reservation: from which branch, and how many travellers or rooms. */
export const CountStep = observer(function CountStep() {
  const { catalogue, opened, form } = tripReserve;
  const rows = form.isByRooms
    ? opened.TripAvailableRooms.map(room => ({ id: room.featureId, thing: room }))
    : opened.ageBracketsByTripId.map(bracket => ({ id: bracket.ageBracketId, thing: bracket }));

  const add = (id: Id) => {
    const room = opened.TripAvailableRooms.find(({ featureId }) => isSameId(featureId, id));
    if (!form.isByRooms || !room || hasMore(room, form.counts[id])) form.count(id, 1);
  };

  return (
    <>
      <Heading>
        {`${translate('SELECT_NUMBER_OF')} ${translate(form.isByRooms ? 'ROOMS' : 'TRAVELLERS')}`}
      </Heading>
      <SelectField
        label={translate('BRANCH')}
        placeholder={translate('SELECT')}
        value={form.branchId ?? undefined}
        options={catalogue.travelBranchList.map(branch => ({
          label: nameOf(branch),
          value: branch.clubBranchId,
        }))}
        onChange={branchId => (form.branchId = branchId)}
      />
      {rows.map(({ id, thing }) => (
        <CountRow
          key={id}
          name={nameOf(thing)}
          count={form.counts[id] ?? 0}
          add={() => add(id)}
          remove={() => form.count(id, -1)}
        />
      ))}
      <Button size="block" onPress={goOn}>
        {translate('CONTINUE')}
      </Button>
      <Button variant="text" onPress={() => navigationStore.resetTo('travelMain')}>
        {translate('BACK_TO_TRIPS')}
      </Button>
    </>
  );
});

function hasMore(room: AvailableRoom, counted = 0): boolean {
  if (isFull(room)) {
    showInfo(`${translate('NO_AVALIABLE_ROOMS')} ${nameOf(room)} ${translate('AVALIABLE')}`);
  } else if (counted >= placesLeft(room)) {
    showInfo(translate('REACHED_TO_MAC_CAPACITY_FOOR_THIS_ROOM'));
  } else {
    return true;
  }
  return false;
}

function goOn(): void {
  const { catalogue, opened, form } = tripReserve;
  const isTaken = (room: AvailableRoom) => (form.counts[room.featureId] ?? 0) > placesLeft(room);
  const isCounted = form.isByRooms
    ? opened.TripAvailableRooms.some(({ featureId }) => form.counts[featureId])
    : form.counts[catalogue.mainAdult];
  if (!form.branchId) showInfo(translate('PLEASE_SELECT_THE_BRANCH'));
  else if (form.isByRooms && opened.TripAvailableRooms.some(isTaken)) {
    showInfo(translate('REACHED_TO_MAC_CAPACITY_FOOR_THIS_ROOM'));
  } else if (isCounted) form.toTravellers();
  else if (form.isByRooms) showInfo(translate('PLEASE_SELECT_ONE_ROOM_AT_LEAST'));
  else showInfo(translate('PLEASE_SELECT_AT_LEAST_ONE_ADULT'));
}
