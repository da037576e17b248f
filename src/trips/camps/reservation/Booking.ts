import { makeAutoObservable } from 'mobx';

import { memberStore } from '@/account/member/MemberStore';
import { isSameId } from '@/core/ids';
import { addUp } from '@/core/money';
import { translate } from '@/core/texts';

import { tripReserve } from '../../TripReserve';
import type { Complaint } from '../../trips/reservation/checks';
import type { Camp, CampReservationRequest } from '../campTypes';
import { Camper } from './Camper';
import { featureComplaint, fieldComplaint, gapsOf, type Gap } from './checks';

const ADULTS = 1;

/** What the member has filled in for one camp: first how many come, then who they are. */
export class Booking {
  step = 0;
  /** How many campers of each age bracket, by its id. */
  counts: Record<number, number> = {};
  campers: Camper[] = [];
  /** The member has tried to send it, so what is missing is marked. */
  isChecked = false;
  /** The form has given way to something else. */
  isLeft = false;

  constructor(readonly camp: Camp) {
    makeAutoObservable(this, { camp: false }, { autoBind: true });
  }

  /** Some camps ask for an emergency contact in between. */
  get stepCount(): 2 | 3 {
    return tripReserve.openedCamp.campusItem?.campType?.emergencyContactRequired ? 3 : 2;
  }

  get isAtCampers(): boolean {
    return this.step === this.stepCount - 1;
  }

  get isEmpty(): boolean {
    return !Object.values(this.counts).some(Boolean);
  }

  get total(): number {
    return addUp(this.campers.map(({ amount }) => amount));
  }

  /** The first thing that is still in the way. */
  get complaint(): Complaint | undefined {
    const hasConsent = tripReserve.campForm.acceptCampTermsAndCondition;
    return (
      fieldComplaint(this.campers) ??
      featureComplaint(this.campers) ??
      (hasConsent ? undefined : { title: translate('PLEASE_SELCET_TERMS_AND_CONDITIONS') })
    );
  }

  /** Said at a field without which the form can't be sent. */
  errorFor(camper: Camper, gap: Gap): string | undefined {
    if (!this.isChecked || !gapsOf(camper).includes(gap)) return undefined;
    const isTyped = gap === 'CAMPER_SEQUENCE_NUMBER' || gap === 'MEDICAL_NOTES';
    return translate(isTyped ? 'PLEASE_FILL_IN' : 'PLEASE_CHOOSE');
  }

  get request(): CampReservationRequest {
    const { camps, campForm } = tripReserve;
    const camperTypeId = camps.campersTypes[0]?.camperTypeId;
    return {
      mainFileNumber: memberStore.membership_id,
      campId: this.camp.campId,
      creationSourceId: camps.campusSourceList[0]?.sourceId,
      email: campForm.emeregencyEmail,
      phoneNumber: campForm.emergencyPhone,
      camperListModel: this.campers.map(camper => camper.toModel(camperTypeId)),
    };
  }

  count(ageBracketId: number, by: 1 | -1): void {
    this.counts[ageBracketId] = Math.max(0, (this.counts[ageBracketId] ?? 0) + by);
  }

  goOn(): void {
    this.step += 1;
    if (this.isAtCampers) this.meetCampers();
  }

  /** False at the first step. */
  goBack(): boolean {
    if (this.step === 0) return false;
    this.step -= 1;
    return true;
  }

  private meetCampers(): void {
    const { openedCamp, campForm } = tripReserve;
    const brackets = openedCamp.ageBracketsByCampId.flatMap(({ ageBracketId }) =>
      Array.from({ length: this.counts[ageBracketId] ?? 0 }, () => ageBracketId),
    );
    this.campers = brackets.map((ageBracketId, index) => {
      const kind = translate(isSameId(ageBracketId, ADULTS) ? 'ADULT_NO' : 'CHILD_NO');
      return new Camper(this.camp.campId, ageBracketId, `${kind} ${index + 1}`);
    });
    this.isChecked = false;
    campForm.acceptCampTermsAndConditions(false);
    void this.getPrices(brackets);
  }

  private async getPrices(ageBracketIds: number[]): Promise<void> {
    const { openedCamp } = tripReserve;
    await Promise.all(
      [...new Set(ageBracketIds)].map(id => openedCamp.getGroupedPriceList(this.camp.campId, id)),
    );
  }

  /** Without the prices nobody can tell what to choose and to pay: asks once more for missing ones. */
  async hasPrices(): Promise<boolean> {
    const { groupPriceListMap } = tripReserve.openedCamp;
    const missing = () =>
      this.campers
        .map(({ ageBracketId }) => ageBracketId)
        .filter(id => !groupPriceListMap.has(String(id)));
    await this.getPrices(missing());
    return missing().length === 0;
  }
}
