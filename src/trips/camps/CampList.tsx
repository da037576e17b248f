import { observer } from 'mobx-react-lite';
import { memo, useEffect } from 'react';

import { LoadingState } from '@/core/enums';
import { translate } from '@/core/texts';
import { LoadedList } from '@/ui/pages/ListPage';

import { ListSearch } from '../ListSearch';
import { NoTrips } from '../NoTrips';
import { tripReserve } from '../TripReserve';
import { CampCard } from './CampCard';
import type { Camp } from './campTypes';

interface CampListProps {
  previousTrips: boolean;
  pressDetails(camp: Camp): void;
}

/** The camps to book, or those that are over, under a field to search them. */
export const CampList = observer(function CampList({ previousTrips, pressDetails }: CampListProps) {
  const { camps } = tripReserve;
  return (
    <LoadedList
      rows={previousTrips ? camps.filteredPreviousCampus : camps.filteredCampus}
      state={camps.states[previousTrips ? 'previousCampus' : 'allCampus'] ?? LoadingState.IDLE}
      load={previousTrips ? camps.getPreviousCampus : camps.getCampusList}
      keyOf={({ campId }) => campId}
      introduction={
        <CampSearch search={previousTrips ? camps.previousCampsSearch : camps.campsSearch} />
      }
      emptyText={previousTrips ? <NoCamps /> : translate('NO_CAMPS_FOUND')}
      renderRow={camp => <CampRow {...{ camp, previousTrips, pressDetails }} />}
    />
  );
});

/** Drawn once, not at every letter of a search. */
const CampRow = memo(function CampRow({
  camp,
  previousTrips,
  pressDetails,
}: CampListProps & { camp: Camp }) {
  return (
    <CampCard item={camp} isActive={!previousTrips} pressTripDetails={() => pressDetails(camp)} />
  );
});

/** A search ends with its field, so that no list stays short for no visible reason. */
export function CampSearch({ search }: { search(query: string): void }) {
  useEffect(() => () => search(''), [search]);
  return <ListSearch onChangeText={search} />;
}

export const NoCamps = () => <NoTrips text={translate('NO_CAMPS_FOUND')} route="campusMain" />;
