import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';

import { translate } from '@/core/texts';
import { Button } from '@/core/theme';

import { BottomModal } from '../../BottomModal';
import { tripReserve } from '../../TripReserve';
import type { Camper } from './Camper';
import { TeamCapacityList } from './TeamCapacityList';

/** Shows who is in a team before a camper joins it. One sheet serves all campers. */
export const TeamSheet = observer(function TeamSheet({ campers }: { campers: readonly Camper[] }) {
  const { campForm } = tripReserve;
  const { teamItem: team, teamTitle, teamModalVisible } = campForm;
  const close = () => campForm.setTeamModalVisible(false);
  useEffect(() => () => campForm.setTeamModalVisible(false), [campForm]);
  if (!team) return null;

  const join = () => {
    const camper = campers.find(({ title }) => title === teamTitle);
    if (camper) camper.team = team;
    close();
  };

  return (
    <BottomModal
      systemType="Camps"
      modalVisible={teamModalVisible}
      closeModal={close}
      content={
        <>
          <TeamCapacityList teamData={team} />
          {team.consumed !== team.capacity && (
            <Button size="block" onPress={join}>
              {translate('SELECT')}
            </Button>
          )}
          <Button size="block" variant="outlined" onPress={close}>
            {translate('CANCEL')}
          </Button>
        </>
      }
    />
  );
});
