import { observer } from 'mobx-react-lite';
import { useState } from 'react';

import { SportRervationStore } from '../SportRervationStore';
import { ClubBranchesComponent } from './ClubBranchesComponent';
import { LevelSelectionView } from './LevelSelectionView';
import { PlayerLevel, PlayerLevelSelectionComponent } from './PlayerLevelSelectionComponent';

const { catalogue, players } = SportRervationStore;

/** Registers the chosen player: the branch first, then the level. */
export const PlayersRegistrationActions = observer(function PlayersRegistrationActions() {
  const [branchId, setBranchId] = useState<number>();
  const [level, setLevel] = useState<PlayerLevel>();
  const { platyerDetails } = players;
  const { availableAcademyBranches = [], registrationStatus } =
    platyerDetails?.registrationInfo ?? {};
  const isLevelOpen = branchId !== undefined;

  const register = () =>
    players.createRegistration({
      branchId,
      isBeginner: level === PlayerLevel.BEGINNER,
      playerId: players.selectedPlayer?.playerId,
      academyId: catalogue.selectedAcademy?.academyId,
    });

  return (
    <>
      <ClubBranchesComponent
        branches={availableAcademyBranches}
        disbaled={!platyerDetails}
        onBranchChange={({ id }) => setBranchId(id)}
      />
      <PlayerLevelSelectionComponent disbaled={!isLevelOpen} onLevelSelection={setLevel} />
      <LevelSelectionView
        level={level}
        statusId={registrationStatus?.statusId}
        disabled={!isLevelOpen}
        confirmClicked={register}
      />
    </>
  );
});
