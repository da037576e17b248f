import { makeAutoObservable } from 'mobx';

import { memberStore } from '@/account/member/MemberStore';
import { showError } from '@/core/banner';
import { LoadingState } from '@/core/enums';
import { answerOf, isRefusal } from '@/core/failure';
import { forgetAtSignOut } from '@/core/forgetAtSignOut';
import { isSameId, type Id } from '@/core/ids';
import { recordOf } from '@/core/keptAnswers';
import { beginCall, dropAnswers, load, NOT_YET, refresh, settle } from '@/core/operation';
import { skillsEvaluation } from '@/core/services';

import { catalogueStore } from '../academies/CatalogueStore';
import { ask, askId, membershipNumber, newSrsAxios } from '../ask';
import { counterStore } from '../CounterStore';
import { sportsEndpoints } from '../endpoints';
import type { SrsPlayer, SrsPlayerDetails, SrsValidationError } from '../records';
import { tellFailure } from '../tell';
import { isId, ReservationStatusValue, SRS_STATUS } from '../vocabulary';
import { isOther, isReserved, refusalOf, tellOutcome, type Wish } from './outcome';
import { panelFor } from './panel';

/** The membership's players, and how one of them stands in what was chosen from the catalogue. */
class PlayersStore {
  players: SrsPlayer[] = [];
  playersState = LoadingState.IDLE;
  selectedPlayer: SrsPlayer | undefined = undefined;
  /** The signed-in member's own id as a player, once it is known. */
  currentPlayerId = '';
  playerState = LoadingState.IDLE;
  platyerDetails: SrsPlayerDetails | undefined = undefined;
  playerDetailsState = LoadingState.IDLE;

  constructor() {
    makeAutoObservable(this);
  }

  get errors(): SrsValidationError[] {
    const { reservationInfo, registrationInfo } = this.platyerDetails ?? {};
    return [reservationInfo, registrationInfo].flatMap(info => info?.validationErrors ?? []);
  }

  get SRS_COMPONENT_RENDERING(): SRS_STATUS {
    return panelFor(this.platyerDetails);
  }

  getPlayers = () => this.askPlayers(load);
  /** For whoever comes back: bookings may have been paid or cancelled on another page. */
  refreshPlayers = () => this.askPlayers(refresh);

  /** The same for the booking or the refusal that is shown; a form keeps what is being chosen in it. */
  refreshDetails = async (): Promise<void> => {
    const { platyerDetails: shown, SRS_COMPONENT_RENDERING: panel } = this;
    const isForm = panel === SRS_STATUS.REGISTRATION || panel === SRS_STATUS.RESERVATION;
    if (!isForm) await this.replaceDetails(shown);
  };

  private askPlayers = (loading: typeof load) => {
    const { selectedAcademy } = catalogueStore;
    const membership = membershipNumber();
    return ask(
      this,
      'playersState',
      {
        operation: 'getPlayers',
        params: { membershipNumber: membership },
        request: async () => {
          if (!selectedAcademy) throw new Error('No academy is chosen');
          const { academyId } = selectedAcademy;
          return newSrsAxios.get<SrsPlayer[]>(sportsEndpoints.getPlayers, {
            params: { membershipNumber: membership, academyId },
          });
        },
      },
      players => (this.players = players),
      loading,
    );
  };

  /** The member's own id as a player; asked for once. */
  getCurrentPlayers = async (): Promise<boolean> => {
    if (this.currentPlayerId) return true;
    const { membership_id: fileNumber } = memberStore;
    return ask(
      this,
      'playerState',
      {
        operation: 'getCurrentPlayers',
        params: { membershipNumber: fileNumber },
        request: () => askId(sportsEndpoints.getCurrentPlayer, { fileNumber }),
      },
      playerId => (this.currentPlayerId = playerId),
    );
  };

  /** Shows how a player stands; choosing the same one again does so only after a failure. */
  choosePlayer = (player: SrsPlayer) => {
    const { academyId } = catalogueStore.selectedAcademy ?? {};
    if (academyId === undefined) return;
    // The flag that may follow is no reason to keep anybody waiting.
    skillsEvaluation.current
      ?.getSportsEvaluationsViewed(player.playerId, academyId)
      .catch(() => {});
    const hasFailed = this.playerDetailsState === LoadingState.ERROR;
    if (player.fileNumber === this.selectedPlayer?.fileNumber && !hasFailed) return;
    this.clearPlayer();
    this.selectedPlayer = player;
    this.loadChosenPlayer();
  };

  private loadChosenPlayer(): void {
    const { academyId } = catalogueStore.selectedAcademy ?? {};
    if (!this.selectedPlayer) return;
    const { playerId, fileNumber } = this.selectedPlayer;
    void this.getPlayerDetails({ playerId, fileNumber, academyId });
  }

  getPlayerDetails = (params: PlayerQuery) =>
    ask(
      this,
      'playerDetailsState',
      {
        operation: 'getPlayerDetails',
        params,
        request: () => askDetails(params),
      },
      details => {
        this.platyerDetails = details;
        this.keepPlayerId(details);
      },
    );

  createRegistration = (body: RegistrationRequest, refresh = true) =>
    this.change('createRegistration', sportsEndpoints.createRegistration, body, {
      isDone: ({ registrationInfo: { registrationId, branch } = {} }) =>
        isId(registrationId) && (!branch || isSameId(branch.id, body.branchId)),
      then: () => {
        if (refresh) this.refreshSportsStates();
      },
    });

  /** Registers the signed-in member at a branch, as bookings of courts and lockers begin. */
  registerSelf = async (branchId: string): Promise<boolean> => {
    if (!(await this.getCurrentPlayers())) return false;
    const { currentPlayerId: playerId } = this;
    const academyId = catalogueStore.selectedAcademy?.academyId;
    return this.createRegistration({ academyId, branchId, isBeginner: true, playerId }, false);
  };

  createReservation = (
    body: Wish,
    { IdleCartState = false, IdleSportsState = false, onRefusal }: ReservationOptions = {},
  ) => {
    const { reservationId: lastOne } = this.platyerDetails?.reservationInfo ?? {};
    return this.change('createReservation', sportsEndpoints.createReservation, body, {
      isDone: ({ reservationInfo: booked = {} }) =>
        isId(booked.reservationId) &&
        !isSameId(booked.reservationId, lastOne) &&
        !isSameId(booked.reservationStatus?.id, ReservationStatusValue.Canceled) &&
        !isOther(booked, body),
      then: () => {
        if (!IdleCartState) void counterStore.getCartCounter();
        if (!IdleSportsState) this.refreshSportsStates();
      },
      success: 'ADDED_TO_CART',
      tell: failure => {
        tellFailure(failure);
        if (isRefusal(failure)) onRefusal?.();
      },
    });
  };

  /** Reserves a court or a locker for the player whom `registerSelf` has registered. */
  reserveForSelf = async (choice: Wish, onRefusal: () => void): Promise<boolean> => {
    const before = this.platyerDetails;
    const { playerInfo, registrationInfo } = before ?? {};
    const body = {
      academyId: catalogueStore.selectedAcademy?.academyId,
      playerId: playerInfo?.playerId,
      registrationId: registrationInfo?.registrationId,
      ...choice,
    };
    const isShown = await this.createReservation(body, {
      IdleSportsState: true,
      onRefusal: () => {
        // The next booking keeps what is chosen for it.
        if (this.platyerDetails !== before) return;
        onRefusal();
        // The same member may have booked on another phone, and pays for that first.
        void this.replaceDetails(before, isReserved);
      },
    });
    if (!isShown) return false;
    const refusal = refusalOf(this.platyerDetails);
    // What the member can resolve elsewhere shows in place of the choices, which else stay.
    if (refusal?.action) return false;
    tellOutcome(refusal, 'ADDED_TO_CART');
    if (!refusal) return true;
    this.platyerDetails = before;
    onRefusal();
    return false;
  };

  /** Asks quietly how the same player stands by now; what has taken the details' place meanwhile stays. */
  private async replaceDetails(
    shown: SrsPlayerDetails | undefined,
    isWanted: (details: SrsPlayerDetails) => boolean = () => true,
  ): Promise<void> {
    const { academyId } = catalogueStore.selectedAcademy ?? {};
    if (!shown?.playerInfo) return;
    const { playerId, fileNumber } = shown.playerInfo;
    const isNewest = beginCall(this, 'replaceDetails');
    const answer = await askDetails({ playerId, fileNumber, academyId }).catch(() => undefined);
    if (answer && isNewest() && isWanted(answer.data) && this.platyerDetails === shown) {
      this.platyerDetails = answer.data;
    }
  }

  addToWaitingList = (body: WaitingListRequest) =>
    this.change('addToWaitingList', sportsEndpoints.addToWaitingList, body, {
      isDone: ({ reservationInfo }) =>
        !!reservationInfo?.availableGroups?.some(
          ({ levelGroupId, waitingListIds = [] }) =>
            isSameId(levelGroupId, body.groupId) &&
            waitingListIds.some(id => isSameId(id, body.registrationId)),
        ),
      then: details => {
        void counterStore.getCartCounter();
        this.refreshSportsStates();
        // The form that comes back is as empty as before.
        tellOutcome(refusalOf(details), 'NEW_SRS_ADDED_WAITING');
      },
      tell: failure => {
        // Here the server explains itself in plain words.
        const reason: unknown = answerOf(failure)?.data;
        if (reason && typeof reason === 'string') showError(reason);
        else tellFailure(failure);
      },
    });

  /** A court or a locker is being chosen, which would begin anew with other details or lists. */
  private get isChoosing(): boolean {
    return (
      !!this.currentPlayerId && !isReserved(this.platyerDetails) && !refusalOf(this.platyerDetails)
    );
  }

  /** What was booked or paid shows in both lists. */
  refreshSportsStates = () => {
    if (this.isChoosing) return;
    void this.getPlayers();
    void catalogueStore.getAcademiesOfTab(membershipNumber());
  };

  /** An instalment lies in the cart now. */
  markInstalment = (id: string | number) => {
    // An answer that is still on its way doesn't know of it.
    beginCall(this, 'replaceDetails');
    const { reservationInstalments = [] } = this.platyerDetails?.reservationInfo ?? {};
    for (const instalment of reservationInstalments) {
      if (isSameId(instalment.reservationInstalmentId, id)) instalment.isExistsInCart = true;
    }
  };

  /** Something has left the cart, and whoever it was for stands otherwise than shown. */
  forgetStanding = () => {
    if (!this.isChoosing) this.clearPlayer();
  };

  /** Nobody is chosen any more; what is still on its way about somebody is not wanted. */
  clearPlayer = () => {
    dropAnswers(this, 'playerDetailsState');
    this.selectedPlayer = undefined;
    this.platyerDetails = undefined;
  };

  /** The same for the member's own registration. */
  clearOwnPlayer = () => {
    dropAnswers(this, 'playerState');
    this.currentPlayerId = '';
    this.clearPlayer();
  };

  /** Sends what changes the player's standing, of which the answer tells the new one. */
  private async change(
    operation: string,
    path: string,
    body: object,
    { isDone, then, success, tell = tellFailure }: Change,
  ): Promise<boolean> {
    const { academyId } = catalogueStore.selectedAcademy ?? {};
    const { selectedPlayer } = this;
    const { playerId, fileNumber } = this.platyerDetails?.playerInfo ?? {
      playerId: this.currentPlayerId,
      fileNumber: memberStore.membership_id,
    };
    const post = () => detailsIn(newSrsAxios.post<SrsPlayerDetails>(path, body));
    const look = async () => {
      const answer = await askDetails({ playerId, fileNumber, academyId });
      return isDone(answer.data) && answer;
    };
    let answer: SrsPlayerDetails | undefined;
    const isShown = await ask(
      this,
      'playerDetailsState',
      {
        operation,
        params: body,
        request: () => settle([operation, fileNumber, body], post, look, NOT_YET),
        then: details => {
          answer = details;
          then(details);
        },
        tell: failure => {
          tell(failure);
          // Somebody was faster: the last place has gone, or another phone of the family has booked.
          if (isRefusal(failure) && this.selectedPlayer === selectedPlayer) this.loadChosenPlayer();
        },
      },
      details => (this.platyerDetails = details),
    );
    if (answer && !isShown && success) tellOutcome(refusalOf(answer), success);
    return isShown;
  }

  /** Who plays for the first time gets an id with the details; the registration needs it. */
  private keepPlayerId({ playerInfo }: SrsPlayerDetails): void {
    for (const player of [...this.players, this.selectedPlayer]) {
      if (player?.playerId && playerInfo && player.fileNumber === playerInfo.fileNumber) {
        player.playerId = playerInfo.playerId;
      }
    }
  }
}

interface PlayerQuery {
  playerId: string;
  fileNumber: string;
  academyId: Id | undefined;
}

async function detailsIn(answer: Promise<{ data: SrsPlayerDetails | undefined }>) {
  const { data } = await answer;
  return { data: recordOf(data) };
}

const askDetails = (params: PlayerQuery) =>
  detailsIn(newSrsAxios.get<SrsPlayerDetails>(sportsEndpoints.getPlayerDetails, { params }));

interface Change {
  /** Whether the player stands as was wanted; asked when the answer got lost. */
  isDone(details: SrsPlayerDetails): boolean;
  then(details: SrsPlayerDetails): void;
  /** The key of what it means, for whoever has gone on and sees nothing of the answer. */
  success?: string;
  tell?(failure: unknown): void;
}

interface RegistrationRequest {
  academyId: Id | undefined;
  branchId: Id | undefined;
  isBeginner: boolean;
  playerId: string | undefined;
}

interface WaitingListRequest {
  reservationPeriodsIds: Id[];
  groupId: Id | undefined;
  registrationId: string | undefined;
}

interface ReservationOptions {
  /** Leaves the cart's counter alone. */
  IdleCartState?: boolean;
  /** Leaves the lists of players and academies alone. */
  IdleSportsState?: boolean;
  onRefusal?(): void;
}

export const playersStore = new PlayersStore();
forgetAtSignOut(playersStore);
