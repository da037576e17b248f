import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';

import { LoadingState } from '@/core/enums';

import { ComingSoon } from '../components/ComingSoon';
import { CourtBooking } from '../components/CourtBooking';
import { SportRervationStore } from '../store/SportRervationStore';

const { catalogue, courts } = SportRervationStore;

/** The courts tab: books a game, one after another. */
export const Court = observer(function Court() {
  const { academies, academiesState } = catalogue;
  const [round, setRound] = useState(0);

  useEffect(() => () => courts.resetScreen(1), []);

  if (academiesState === LoadingState.SUCCESS && academies.length === 0) return <ComingSoon />;
  return (
    <CourtBooking
      // Each booking starts with strips on which nothing is marked, and with its sheet closed.
      key={round}
      onEnd={() => {
        courts.resetScreen(1);
        setRound(round + 1);
      }}
    />
  );
});
