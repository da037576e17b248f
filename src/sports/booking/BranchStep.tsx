import { observer } from 'mobx-react-lite';

import { translate } from '@/core/texts';

import { cell } from '../cell';
import { RenderSelectionView } from '../RenderSelectionView';
import { SportRervationStore } from '../SportRervationStore';
import { SportsCarousel } from '../SportsCarousel';
import { nameOf } from '../words';

interface BranchStepProps {
  /** What is being booked. */
  kind: 'courts' | 'lockers';
  onChosen(id: string): void;
}

/** The club at which a court or a locker is wanted. */
export const BranchStep = observer(function BranchStep({ kind, onChosen }: BranchStepProps) {
  const { academyId, branches = [] } = SportRervationStore.catalogue.selectedAcademy ?? {};
  return (
    <RenderSelectionView
      title={translate(
        kind === 'courts' ? 'NEW_SRS_COURTS_BRANCHES_TITLE' : 'NEW_SRS_LOCKERS_BRANCHES_TITLE',
      )}
      isListEmpty={branches.length === 0}
    >
      <SportsCarousel
        keyCarousel={`${kind}-branches-${academyId}`}
        list={branches.map(branch => cell(nameOf(branch)))}
        selected={([place]) => {
          SportRervationStore[kind].resetScreen(3);
          if (place !== undefined) onChosen(String(branches[place].id));
        }}
        columns={2.25}
        selectionNo={1}
      />
    </RenderSelectionView>
  );
});
