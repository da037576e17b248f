import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';

import { LoadingState } from '@/core/enums';

import { ComingSoon } from '../components/ComingSoon';
import { LockerBooking } from '../components/LockerBooking';
import { SportRervationStore } from '../store/SportRervationStore';

const { catalogue, lockers } = SportRervationStore;

/** The lockers tab: rents a locker, one after another. */
export const Lockers = observer(function Lockers() {
  const { academies, academiesState } = catalogue;
  const [round, setRound] = useState(0);

  useEffect(() => () => lockers.resetScreen(1), []);
  useEffect(() => {
    // There is one list of lockers, however many the server sends.
    catalogue.selectedAcademy = academies[0];
  }, [academies, round]);

  if (academiesState === LoadingState.SUCCESS && academies.length === 0) return <ComingSoon />;
  return <LockerBooking key={round} onEnd={() => setRound(round + 1)} />;
});
