import { makeAutoObservable } from 'mobx';

import { memberStore } from '@/account/member/MemberStore';
import { travelService } from '@/core/api/travelClient';
import type { Id } from '@/core/ids';
import { dropAnswers, load } from '@/core/operation';
import { inLanguage, translate } from '@/core/texts';
import { alert } from '@/platform/alert';
import { isRTL } from '@/platform/direction';
import { parseArabic } from '@/ui/fields/parseArabic';

import { tripsEndpoints } from '../../endpoints';
import type { Feature, MemberCheck } from '../../types';

export enum TravellerKind {
  SAME_MEMBERSHIP = 'SAME_MEMBERSHIP',
  DIFFERENT_MEMBERSHIP = 'DIFFERENT_MEMBERSHIP',
  VISITOR = 'VISITOR',
}

/** The pause after which a typed sequence counts as a whole one, in milliseconds. */
const CHECKED_AFTER = 150;

const withoutSequence = (fileNumber: string): string => fileNumber.split('_')[0];

/** One traveller of a form: who it is, as far as the member has said, and what they take. */
export class Traveller {
  kind: TravellerKind | undefined = undefined;
  /** Another membership's number. */
  customerNumber = '';
  sequence = '';
  /** A visitor's name as typed, or a member's as the club knows it. */
  visitorName = '';
  mobileNumber = '';
  features: readonly Feature[] = [];
  isChecking = false;

  private timer: ReturnType<typeof setTimeout> | undefined;

  constructor(
    readonly ageBracketId: Id,
    /** By which the service tells the travellers of a day trip apart. */
    readonly title = '',
  ) {
    makeAutoObservable(this);
  }

  get isVisitor(): boolean {
    return this.kind === TravellerKind.VISITOR;
  }

  /** Nothing has been said yet. */
  get isEmpty(): boolean {
    if (this.isVisitor) return !this.visitorName && !this.mobileNumber;
    return !this.kind || !(this.sequence || this.customerNumber);
  }

  get membership(): string {
    const own = withoutSequence(memberStore.membership_id);
    if (this.kind === TravellerKind.SAME_MEMBERSHIP) return own;
    const typed = withoutSequence(
      parseArabic(this.customerNumber).replace(/\s/g, '').toUpperCase(),
    );
    // Nobody has to type the letters with which the numbers of some countries begin.
    const letters = own.replace(/\d.*/, '');
    return typed && !typed.startsWith(letters) ? letters + typed : typed;
  }

  /** A member's number with the sequence; the bare number until there is one. */
  get fileNumber(): string {
    if (this.isVisitor || !this.kind) return '';
    return this.sequence ? `${this.membership}_${this.sequence}` : this.membership;
  }

  get isIdentified(): boolean {
    return /^.+_.+$/.test(this.fileNumber);
  }

  clear(): void {
    this.stopChecking();
    this.customerNumber = '';
    this.sequence = '';
    this.visitorName = '';
    this.mobileNumber = '';
  }

  /** What was typed for one kind says nothing about another. */
  tick(kind: TravellerKind): void {
    this.clear();
    this.kind = this.kind === kind ? undefined : kind;
  }

  typeMembership(customerNumber: string): void {
    this.typeSequence('');
    this.customerNumber = customerNumber;
  }

  /** The club is asked whether the person may come along; only the newest text's answer counts. */
  typeSequence(sequence: string, tripId?: Id): void {
    this.stopChecking();
    this.sequence = sequence;
    this.visitorName = '';
    if (!sequence || tripId === undefined) return;
    this.timer = setTimeout(() => void this.check(tripId), CHECKED_AFTER);
  }

  stopChecking(): void {
    clearTimeout(this.timer);
    dropAnswers(this, 'isChecking');
  }

  private check(tripId: Id): Promise<void> {
    const path = tripsEndpoints.isMemberValid(this.fileNumber, tripId);
    return load(
      this,
      'isChecking',
      () => travelService.get<MemberCheck>(path),
      ({ isValid, member, message, messageArabic }) => {
        if (!isValid) return this.refuse(isRTL ? messageArabic : message);
        this.visitorName = inLanguage(member?.personNameEnglish, member?.personNameArabic);
      },
      () => this.refuse(),
    );
  }

  private refuse(reason = translate('SOME_WENT_WRONG')): void {
    alert('', reason, [{ text: translate('OK'), onPress: () => this.typeSequence('') }]);
  }
}
