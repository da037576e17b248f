import { makeAutoObservable } from 'mobx';

import { memberStore } from '@/account/member/MemberStore';
import { showError } from '@/core/banner';
import type { Id } from '@/core/ids';
import { addUp } from '@/core/money';
import { dropAnswers, load } from '@/core/operation';
import { translate } from '@/core/texts';
import { alert } from '@/platform/alert';

import { outcomes } from '../../outcomes';
import { reasonOf } from '../../refusals';
import { tripReserve } from '../../TripReserve';
import type { CamperModel, CampFeature, CampPriceGroup, CampTeam } from '../campTypes';
import { withMandatory } from './features';

/** The signed-in member's own number, without the sequence at its end. */
export const ownMembership = (): string => memberStore.membership_id.replace(/_[^_]*$/, '');

/** One camper of a form: who it is, in which team, and what is paid for. */
export class Camper {
  /** As typed: which person of the membership. */
  sequence = '';
  team: CampTeam | undefined = undefined;
  gradeId = 0;
  medicalIssueId = 0;
  medicalNotes = '';
  /** What the member has chosen. */
  camperSelectedPrices: readonly CampFeature[] = [];
  /** Why the club doesn't take the person that was typed last. */
  refusal = '';
  isAsking = false;

  constructor(
    readonly campId: Id,
    readonly ageBracketId: number,
    readonly title: string,
  ) {
    makeAutoObservable(this);
  }

  private get typedNumber(): string {
    return `${ownMembership()}_${this.sequence}`;
  }

  /** They come with the name, once the club has found the person. */
  get teams(): CampTeam[] | undefined {
    if (!this.sequence || this.isAsking) return undefined;
    return tripReserve.openedCamp.memberTeamsMap.get(this.typedNumber);
  }

  get camperFileNumber(): string | null {
    return this.teams ? this.typedNumber : null;
  }

  get camperNameEn(): string {
    return this.teams?.[0]?.memberNameEn ?? '';
  }

  get camperNameAr(): string {
    return this.teams?.[0]?.memberNameAr ?? '';
  }

  get groups(): CampPriceGroup[] {
    const groups = tripReserve.openedCamp.groupPriceListMap.get(String(this.ageBracketId)) ?? [];
    return groups.filter(({ features }) => features?.length);
  }

  /** What was chosen, and what nobody can do without. */
  get prices(): CampFeature[] {
    return withMandatory(this.camperSelectedPrices, this.groups);
  }

  get amount(): number {
    return addUp(this.prices.map(({ amount }) => amount || 0));
  }

  stopAsking(): void {
    dropAnswers(this, 'isAsking');
  }

  /** Whoever was found before is forgotten at once. */
  typeSequence(text: string): void {
    this.stopAsking();
    this.sequence = text.replace(/\D/g, '');
    this.team = undefined;
    this.refusal = '';
    if (!this.sequence) return;
    const { openedCamp } = tripReserve;
    void load(
      this,
      'isAsking',
      () => openedCamp.getMemberTeams(this.typedNumber, this.campId),
      () => {
        if (!openedCamp.memberTeamsMap.has(this.typedNumber)) this.tellRefusal();
      },
    );
  }

  private tellRefusal(): void {
    const failure = outcomes.failedTeamsObject;
    // Another camper with the same number has asked anew.
    if (!failure) return;
    const reason = reasonOf(failure);
    this.refusal = reason ?? translate('SOME_WENT_WRONG');
    if (reason) alert('', reason, [{ text: translate('OK'), onPress: () => this.giveUp(reason) }]);
    else showError(this.refusal);
  }

  private giveUp(reason: string): void {
    this.typeSequence('');
    this.refusal = reason;
  }

  /** As the service books it. */
  toModel(camperTypeId: number | undefined): CamperModel {
    return {
      ageBracketId: this.ageBracketId,
      title: this.title,
      camperTypeId,
      medicalIssueId: this.medicalIssueId,
      gradeId: this.gradeId,
      teamsAgeBracketId: this.team?.teamsAgeBracketId ?? null,
      amount: this.amount,
      medicalNotes: this.medicalNotes,
      camperFileNumber: this.camperFileNumber,
      camperNameAr: this.camperNameAr,
      camperNameEn: this.camperNameEn,
      camperMobileNumber: '',
      camperSelectedPrices: this.prices.map(({ priceId, featureName, amount }) => ({
        id: priceId,
        name: featureName,
        amount,
      })),
      sequence: this.sequence,
    };
  }
}
