import { makeAutoObservable } from 'mobx';

import { Connections } from '@/core/api/connections';
import type { Body } from '@/core/api/ExtendedAxios';
import { ONCE } from '@/core/api/mainClient';
import { LoadingState } from '@/core/enums';
import { errorBodyOf, saysDone, showFailure } from '@/core/failure';
import { forgetAtSignOut } from '@/core/forgetAtSignOut';
import { isSameId, type Id } from '@/core/ids';
import { listOf, recordOf } from '@/core/keptAnswers';
import { navigationStore } from '@/core/navigation';
import { dropAnswers, load, settle, NOT_YET } from '@/core/operation';
import { translate } from '@/core/texts';

import { academiesEndpoints } from '../endpoints';
import { getRegistrations } from '../FamilyPlayersStore';
import { canCancel } from '../tab/reservationActions';
import { tellWhoLeft } from '../tellWhoLeft';
import { askGroups, GroupChoices } from './GroupChoices';
import { isPaid } from './payment/instalments';
import type { AcademyGroup, ConfirmedGroup, InstalmentToPay, ReservationDetails } from './types';

const { tavrosaAxios } = Connections;

/** Where and how a group's place is asked for, apart from the ids in the path. */
interface GroupRequest {
  priceId: Id;
  startMonth: string;
  academyReservationDateId: Id;
  leadTypeId: Id;
  branchId: Id;
}

interface WaitingRequest extends Pick<GroupRequest, 'priceId' | 'startMonth'> {
  registrationId: Id;
  /** With which the groups were asked for. */
  priceOption: Id;
}

const askReservation = (memberId: Id, reservationId: Id) =>
  tavrosaAxios.httpGet<Body<ReservationDetails>>(
    academiesEndpoints.reservationDetailsWithInstallments(memberId, reservationId),
  );

/** The place that a player has in an academy and still has to pay. */
async function findUnpaid(memberId: Id, academyId: Id) {
  const registrations = await getRegistrations(memberId);
  const { reservationId } =
    registrations.find(each => isSameId(each.academyId, academyId) && canCancel(each)) ?? {};
  return reservationId === undefined ? undefined : { data: { reservationId } };
}

/** Whether an instalment is paid by now. */
export async function isInstalmentPaid(wanted: InstalmentToPay): Promise<boolean> {
  const { data } = await askReservation(wanted.memberId, wanted.reservationId);
  return isPaid(data, wanted.instalmentId);
}

/** The road on which a member books a place in an academy group for a player. */
class AcademyReservationStore {
  readonly choices = new GroupChoices(failure => this.tell(failure));

  /** The terms of the chosen group; goes back to the server whole to make the reservation. */
  confirmedReservationData: ConfirmedGroup | undefined = undefined;
  newIsLoadingAddButton = LoadingState.IDLE;
  isJoiningWaitingList = false;
  academyCreation: { reservationId: Id } | undefined = undefined;
  getAcademyDetailsDataLoading = false;

  reservationDetails: ReservationDetails | null = null;
  isLoadingReservationDetails = LoadingState.IDLE;
  /** The branch that the member's card names. */
  cardBranch = '';
  isLoadingBranch = false;
  academyId: Id | null = null;
  /** What the server said of the last operation that failed. */
  errorMessage: string | null = null;

  constructor() {
    makeAutoObservable(this, { choices: false }, { autoBind: true });
  }

  /** Only one place is taken at a time. */
  get isLoadingAddButton(): boolean {
    return this.isJoiningWaitingList || this.newIsLoadingAddButton === LoadingState.LOADING;
  }

  /** For the next booking; what is still under way for the last one no longer counts. */
  cleanUp(): void {
    this.choices.reset();
    dropAnswers(this, 'newIsLoadingAddButton');
    dropAnswers(this, 'isJoiningWaitingList');
    dropAnswers(this, 'getAcademyDetailsDataLoading');
    dropAnswers(this, 'isLoadingReservationDetails');
    this.reservationDetails = null;
    this.errorMessage = null;
  }

  /** Has the server confirm a place in the group; `newIsLoadingAddButton` tells whether it did. */
  async selectGroup(
    academyId: Id,
    memberId: Id,
    groupId: Id,
    request: GroupRequest,
  ): Promise<void> {
    if (this.isLoadingAddButton) return;
    await load(
      this,
      'newIsLoadingAddButton',
      () =>
        tavrosaAxios.httpPost<Body<ConfirmedGroup>>(
          academiesEndpoints.confirmGroup(academyId, memberId, groupId),
          request,
          // The terms go back whole, fields without a value included.
          { ...ONCE, asReceived: true },
        ),
      ({ data }) => (this.confirmedReservationData = recordOf(data ?? undefined)),
      this.tell,
    );
  }

  /** Makes the reservation of the confirmed group, and goes on to its payment. */
  async createAcademyReservation(
    academyId: Id,
    memberId: Id,
    groupId: Id,
    dueDate: string,
  ): Promise<void> {
    if (this.getAcademyDetailsDataLoading) return;
    const isStillHere = navigationStore.rememberPlace();
    await load(
      this,
      'getAcademyDetailsDataLoading',
      () =>
        tellWhoLeft(
          isStillHere,
          settle(
            [
              'createAcademyReservation',
              memberId,
              academyId,
              groupId,
              this.confirmedReservationData,
            ],
            () =>
              tavrosaAxios.httpPost<Body<{ reservationId: Id }>>(
                academiesEndpoints.getAcademyDetails(academyId, memberId, groupId),
                { ...this.confirmedReservationData },
                ONCE,
              ),
            () => findUnpaid(memberId, academyId),
          ),
          `${translate('SRS_PAY_BEFORE_DUE_DATE')} ${dueDate ?? ''}`.trim(),
        ),
      ({ data }) => {
        this.academyCreation = data;
        const { reservationId } = data;
        if (!isStillHere()) return;
        navigationStore.navigateTo('SRSPaymentScreen', {
          memberId,
          reservationId,
          academyId,
          dueDate,
        });
      },
      failure => {
        showFailure(failure);
        if (saysDone(failure)) void this.openUnpaid(memberId, academyId, isStillHere);
      },
    );
  }

  /** The place that another phone, or an earlier press, has booked can still be paid. */
  private async openUnpaid(memberId: Id, academyId: Id, isStillHere: () => boolean): Promise<void> {
    if (!isStillHere()) return;
    const found = await findUnpaid(memberId, academyId).catch(() => undefined);
    if (!found || !isStillHere()) return;
    navigationStore.navigateTo('SRSPaymentScreen', { ...found.data, memberId, academyId });
  }

  /** Puts the player on a full group's waiting list, and closes the page that asked for it. */
  async addToWaitingList(
    memberId: Id,
    academyId: Id,
    groupId: Id,
    { priceOption, ...request }: WaitingRequest,
  ): Promise<void> {
    if (this.isLoadingAddButton) return;
    const look = async () => {
      const answer = await askGroups(memberId, academyId, request.startMonth, priceOption);
      const group = listOf(answer.data).find(each => isSameId(each.groupId, groupId));
      return group?.isMemberInWaitingList && answer;
    };
    const isStillAsking = navigationStore.rememberPlace();
    await load(
      this,
      'isJoiningWaitingList',
      () =>
        tellWhoLeft(
          isStillAsking,
          settle(
            ['addToWaitingList', memberId, groupId],
            () =>
              tavrosaAxios.httpPost<Body<AcademyGroup[]>>(
                academiesEndpoints.addToWaitingList(memberId, academyId, groupId),
                request,
                ONCE,
              ),
            look,
            NOT_YET,
          ),
          translate('ALREADY_IN_WAITING_LIST'),
        ),
      ({ data }) => {
        this.choices.availableGroups = listOf(data);
        if (isStillAsking()) navigationStore.back();
      },
      this.tell,
    );
  }

  getReservationInfoAndInstallments(memberId: Id, reservationId: Id): Promise<void> {
    return load(
      this,
      'isLoadingReservationDetails',
      () => askReservation(memberId, reservationId),
      ({ data }) => (this.reservationDetails = recordOf(data)),
      failure => {
        this.choices.availableGroups = [];
        this.tell(failure);
      },
    );
  }

  getBranchName(userId: Id): Promise<void> {
    return load(
      this,
      'isLoadingBranch',
      () =>
        tavrosaAxios.httpGet<Body<{ branch?: string }>>(
          academiesEndpoints.getBranchNameForCard(userId),
        ),
      ({ data }) => (this.cardBranch = data.branch ?? ''),
      failure => {
        this.cardBranch = '';
        this.tell(failure);
      },
    );
  }

  saveAcademyID(academyId: Id): void {
    this.academyId = academyId;
  }

  private tell(failure: unknown): void {
    this.errorMessage = errorBodyOf(failure)?.message ?? null;
    showFailure(failure);
  }
}

export const academyReservationStore = new AcademyReservationStore();
forgetAtSignOut(academyReservationStore);
