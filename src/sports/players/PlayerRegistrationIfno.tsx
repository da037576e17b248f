import { observer } from 'mobx-react-lite';

import { SportRervationStore } from '../SportRervationStore';
import { ClubBranchesComponent } from './ClubBranchesComponent';
import { LevelSelectionView } from './LevelSelectionView';
import { PlayerLevel, PlayerLevelSelectionComponent } from './PlayerLevelSelectionComponent';

const ignore = () => {};

/** A registration that the academy has not approved. */
export const PlayerRegistrationIfno = observer(function PlayerRegistrationIfno() {
  const { branch, registrationStatus } =
    SportRervationStore.players.platyerDetails?.registrationInfo ?? {};
  return (
    <>
      <ClubBranchesComponent branches={branch ? [branch] : []} chosen={branch} disbaled />
      <PlayerLevelSelectionComponent disbaled onLevelSelection={ignore} />
      <LevelSelectionView
        level={PlayerLevel.PROFISIONAL}
        statusId={registrationStatus?.statusId}
        confirmClicked={ignore}
      />
    </>
  );
});
