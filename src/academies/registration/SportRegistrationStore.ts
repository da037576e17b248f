import { makeAutoObservable } from 'mobx';

import { memberStore } from '@/account/member/MemberStore';
import { Connections } from '@/core/api/connections';
import type { Body } from '@/core/api/ExtendedAxios';
import { ONCE } from '@/core/api/mainClient';
import { showError, showSuccess } from '@/core/banner';
import { LoadingState } from '@/core/enums';
import { showFailure } from '@/core/failure';
import type { Id } from '@/core/ids';
import { navigationStore } from '@/core/navigation';
import { flagged, settle, tracked, NOT_YET } from '@/core/operation';
import { SessionEnded } from '@/core/session';
import { translate } from '@/core/texts';

import { academiesEndpoints } from '../endpoints';

const { tavrosaAxios } = Connections;

/** Somebody whom the club calls about the player. */
export interface ResponsibleContact {
  name: string;
  /** Digits only. */
  mobile: string;
  /** One of the relationships; empty until it is chosen. */
  relationId: Id;
}

interface Validation {
  isValid: boolean;
  /** Why not, as a code that has a page of its own. */
  reason?: string;
  message?: string;
  /** Where the club reaches the player's family. */
  data?: { email: string; phoneNumber: string };
}

interface ChosenNames {
  memberName: string;
  branchName: string;
  sportsName: string;
}

const askWhetherValid = (memberId: Id, { branchId, academyId }: { branchId: Id; academyId: Id }) =>
  tavrosaAxios.httpPost<Body<Validation>>(academiesEndpoints.validateSportsRegistration(memberId), {
    branchId,
    academyId,
  });

/** Registers somebody of the family in an academy: first the club checks it, then it is sent. */
export class SportRegistrationStore {
  isValidating = false;
  isValid = false;
  SRSErrorReason = '';
  validdatedMemberId: Id | undefined = undefined;
  /** What a passed check leaves for the registration itself. */
  addSportBody: { branchId: Id; academyId: Id; email1: string; mobile: string } | undefined =
    undefined;
  currentMember: { academyId: Id; membershipId: Id } | undefined = undefined;
  submitSportState = LoadingState.IDLE;
  /** The player and the academy of the last attempt, whose reservation comes next. */
  membershipId: Id | undefined = undefined;
  academyId: Id | undefined = undefined;

  /** `namesOf` fails where something isn't in the lists from which it was chosen. */
  constructor(
    private readonly namesOf: (memberId: Id, branchId: Id, sportGroupId: Id) => ChosenNames,
  ) {
    makeAutoObservable<this, 'namesOf'>(this, { namesOf: false }, { autoBind: true });
  }

  setSelectedAcademy(memberId: Id, academyTypeId: Id): void {
    this.membershipId = memberId;
    this.academyId = academyTypeId;
  }

  /** Opens the contacts, or the page that says why the player can't be registered. */
  async validateSportsRegistration(
    memberId: Id,
    branchId: Id,
    academyId: Id,
    sportGroupId: Id,
  ): Promise<void> {
    const isInFront = navigationStore.rememberPlace();
    this.validdatedMemberId = memberId;
    this.addSportBody = undefined;
    await flagged(this, 'isValidating', async () => {
      const { data: answer } = await memberStore.whileSignedIn(
        askWhetherValid(memberId, { branchId, academyId }),
      );
      if (!isInFront()) return;
      this.isValid = answer.isValid;
      this.SRSErrorReason = answer.reason ?? '';
      if (this.isValid === !!this.SRSErrorReason) throw new Error('The check contradicts itself');
      if (!this.isValid) {
        navigationStore.navigateTo('TVKVerifyScreen', {
          responseType: this.SRSErrorReason,
          body: answer.message ?? '',
        });
        return;
      }
      if (!answer.data) throw new Error('The check names no contact');
      const { email, phoneNumber } = answer.data;
      const names = this.namesOf(memberId, branchId, sportGroupId);
      this.addSportBody = { branchId, academyId, email1: email, mobile: phoneNumber };
      this.currentMember = { academyId, membershipId: memberId };
      navigationStore.navigateTo('acadmiesRequestInfo', { ...names, email, phoneNumber });
    }).catch(failure => {
      if (failure instanceof SessionEnded) return;
      showError(translate('VALIDATE_SRS_ADD_SPORT_ERROR'));
    });
  }

  async submitSportsRegistration(memberContactsList: ResponsibleContact[]): Promise<void> {
    const { validdatedMemberId, addSportBody } = this;
    if (validdatedMemberId === undefined || !addSportBody) return;
    const isInFront = navigationStore.rememberPlace();
    await tracked(this, 'submitSportState', () =>
      memberStore.whileSignedIn(
        settle(
          ['submitSportsRegistration', validdatedMemberId, addSportBody, memberContactsList],
          () =>
            tavrosaAxios.httpPost<unknown>(
              academiesEndpoints.submitSportsRegistration(validdatedMemberId),
              { ...addSportBody, memberContactsList },
              ONCE,
            ),
          async () => {
            const { data } = await askWhetherValid(validdatedMemberId, addSportBody);
            return data.reason === 'ALREADY_REGISTERED';
          },
          NOT_YET,
        ),
      ),
    ).then(() => {
      // Meanwhile the check of another may have passed.
      if (this.addSportBody === addSportBody) this.addSportBody = undefined;
      const responseType = this.SRSErrorReason || 'SUCCESS';
      if (isInFront()) navigationStore.navigateTo('TVKVerifyScreen', { responseType });
      else showSuccess(translate('SRS_SUCCESS_HEADER'));
    }, showFailure);
  }
}
