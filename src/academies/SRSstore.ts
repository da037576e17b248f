import { forgetAtSignOut } from '@/core/forgetAtSignOut';
import type { Id } from '@/core/ids';

import { FamilyPlayersStore } from './FamilyPlayersStore';
import { MemberAcademiesStore } from './MemberAcademiesStore';
import { SportChoicesStore } from './registration/SportChoicesStore';
import { SportRegistrationStore } from './registration/SportRegistrationStore';
import { PlayerReservationsStore } from './reservation/PlayerReservationsStore';

/** Where an academy's id comes from: the main API, or the club's own system. */
export enum IDOrigin {
  Local = 'local',
  TVK = 'tvk',
}

/** The family's sports: who plays, what they can be registered in, and what is reserved for them. */
class SRSstore {
  readonly players = new FamilyPlayersStore();
  readonly choices = new SportChoicesStore();
  readonly reservations = new PlayerReservationsStore();
  readonly memberAcademies = new MemberAcademiesStore();
  readonly registration = new SportRegistrationStore((memberId, branchId, sportGroupId) => ({
    memberName: nameOf(
      this.players.sportsFamilyMembers.map(({ memberId: id, name }) => ({ id, name })),
      memberId,
    ),
    branchName: nameOf(this.choices.branchesList, branchId),
    sportsName: nameOf(this.choices.sportsList, sportGroupId),
  }));
}

/** The servers write the same id now as a number, now as text. */
function nameOf(list: { id: Id; name: string }[], wanted: Id): string {
  const found = list.find(({ id }) => String(id) === String(wanted));
  if (!found) throw new Error(`${wanted} is not in the list`);
  return found.name;
}

export const srsStore = new SRSstore();
for (const part of Object.values(srsStore)) forgetAtSignOut(part);
