import { observer } from 'mobx-react-lite';

import { translate } from '@/core/texts';

import { cell } from '../cell';
import { RenderSelectionView } from '../RenderSelectionView';
import { SportRervationStore } from '../SportRervationStore';
import { SportsCarousel } from '../SportsCarousel';
import { nameOf } from '../words';

const { lockers } = SportRervationStore;

export const OptionStep = observer(function OptionStep() {
  const { lockersOptions } = lockers.lockerViewData;
  return (
    <RenderSelectionView title={translate('NEW_SRS_LOCKERS_INFO_TITLE')}>
      <SportsCarousel
        keyCarousel="lockers-branches-4"
        list={lockersOptions.map(option => cell(nameOf(option)))}
        selected={([place]) => {
          // Each size has periods of its own.
          lockers.clearPeriod();
          void lockers.handleLockerAvilableTimes({
            lockerOptionId: lockersOptions[place]?.id ?? '',
          });
        }}
        columns={2.25}
        fallbackMessage={translate('NEW_SRS_LOCKERS_NO_INFO_TITLE')}
        selectionNo={1}
      />
    </RenderSelectionView>
  );
});

export const PeriodStep = observer(function PeriodStep() {
  const { lockerOptionDetails: periods } = lockers.lockerViewData;
  return (
    <RenderSelectionView
      title={translate('NEW_SRS_LOCKERS_DETAILS_TITLE')}
      isListEmpty={periods.length === 0}
    >
      <SportsCarousel
        keyCarousel={`lockers-branches-options-${lockers.lockerReservationDto.lockerOptionId}`}
        list={periods.map(period => cell(nameOf(period)))}
        selected={([place]) => {
          if (place === undefined) lockers.clearPeriod();
          else void lockers.handleLockerAvilableTimes({ lockerOptionDetailId: periods[place].id });
        }}
        columns={1.75}
        selectionNo={1}
      />
    </RenderSelectionView>
  );
});

export const SerialStep = observer(function SerialStep() {
  const { lockerSerialNumbers: serials, chooseSerials } = lockers;
  return (
    <RenderSelectionView title={`${translate('NEW_SRS_LOCKERS_SERIAL_TITLE')} (${serials.length})`}>
      <SportsCarousel
        keyCarousel="lockers-branches-6"
        list={serials.map(({ serialNumber }) => cell(serialNumber))}
        selected={places => chooseSerials(serials.filter((_each, place) => places.includes(place)))}
        columns={4.2}
        fallbackMessage={translate('NEW_SRS_LOCKERS_NO_SERIALS')}
        selectionNo={1}
      />
    </RenderSelectionView>
  );
});
