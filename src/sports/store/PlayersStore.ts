import { makeAutoObservable } from 'mobx';

import { memberStore } from '@/account/stores/MemberStore';
import { showError } from '@/core/banner';
import { LoadingState } from '@/core/enums';
import { answerOf } from '@/core/failure';
import { forgetAtSignOut } from '@/core/forgetAtSignOut';
import { isSameId } from '@/core/ids';
import { dropAnswers } from '@/core/operation';
import { skillsEvaluation } from '@/core/services';

import { sportsEndpoints } from '../endpoints';
import { ask, isRefusal, membershipNumber, newSrsAxios, type SrsFailure } from './ask';
import { catalogueStore } from './CatalogueStore';
import { counterStore } from './CounterStore';
import type { SrsPlayer, SrsPlayerDetails, SrsValidationError } from './records';
import { panelFor } from './panel';
import type { SRS_STATUS } from './vocabulary';
import { tellFailure } from './tell';

/** The membership's players, and how one of them stands in what was chosen from the catalogue. */
export class PlayersStore {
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

  getPlayers = () => {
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
          return newSrsAxios.get<SrsPlayer[] | ''>(sportsEndpoints.getPlayers, {
            params: { membershipNumber: membership, academyId },
          });
        },
      },
      players => (this.players = players || []),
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
        request: () =>
          newSrsAxios.get<string>(sportsEndpoints.getCurrentPlayer, { params: { fileNumber } }),
      },
      playerId => (this.currentPlayerId = playerId || ''),
    );
  };

  /** Shows how a player stands; choosing the same one again does so only after a failure. */
  choosePlayer = (player: SrsPlayer) => {
    const { academyId } = catalogueStore.selectedAcademy ?? {};
    if (academyId === undefined) return;
    const { playerId, fileNumber } = player;
    // The flag that may follow is no reason to keep anybody waiting.
    skillsEvaluation.current?.getSportsEvaluationsViewed(playerId, academyId).catch(() => {});
    const hasFailed = this.playerDetailsState === LoadingState.ERROR;
    if (player === this.selectedPlayer && !hasFailed) return;
    this.clearPlayer();
    this.selectedPlayer = player;
    void this.getPlayerDetails({ playerId, fileNumber, academyId });
  };

  getPlayerDetails = (params: { playerId: string; fileNumber: string; academyId: number }) =>
    ask(
      this,
      'playerDetailsState',
      {
        operation: 'getPlayerDetails',
        params,
        request: () =>
          newSrsAxios.get<SrsPlayerDetails>(sportsEndpoints.getPlayerDetails, { params }),
      },
      details => {
        this.platyerDetails = details;
        this.keepPlayerId(details);
      },
    );

  createRegistration = (body: object, refresh = true) =>
    this.change('createRegistration', sportsEndpoints.createRegistration, body, () => {
      if (refresh) this.refreshSportsStates();
    });

  /** Registers the signed-in member at a branch, as bookings of courts and lockers begin. */
  registerSelf = async (branchId: string): Promise<boolean> => {
    if (!(await this.getCurrentPlayers())) return false;
    const { currentPlayerId: playerId } = this;
    const academyId = catalogueStore.selectedAcademy?.academyId;
    return this.createRegistration({ academyId, branchId, isBeginner: true, playerId }, false);
  };

  createReservation = (
    body: object,
    { IdleCartState = false, IdleSportsState = false, onRefusal }: ReservationOptions = {},
  ) =>
    this.change(
      'createReservation',
      sportsEndpoints.createReservation,
      body,
      () => {
        if (!IdleCartState) void counterStore.getCartCounter();
        if (!IdleSportsState) this.refreshSportsStates();
      },
      failure => {
        tellFailure();
        if (isRefusal(failure)) onRefusal?.();
      },
    );

  /** Reserves a court or a locker for the player whom `registerSelf` has registered. */
  reserveForSelf = (choice: object, onRefusal: () => void) => {
    const { playerInfo, registrationInfo } = this.platyerDetails ?? {};
    const body = {
      academyId: catalogueStore.selectedAcademy?.academyId,
      playerId: playerInfo?.playerId,
      registrationId: registrationInfo?.registrationId,
      ...choice,
    };
    return this.createReservation(body, { IdleSportsState: true, onRefusal });
  };

  addToWaitingList = (body: object) =>
    this.change(
      'addToWaitingList',
      sportsEndpoints.addToWaitingList,
      body,
      () => {
        void counterStore.getCartCounter();
        this.refreshSportsStates();
      },
      failure => {
        // Here the server explains itself in plain words.
        const reason: unknown = answerOf((failure as SrsFailure).error)?.data;
        if (reason && typeof reason === 'string') showError(reason);
        else tellFailure();
      },
    );

  /** What was booked or paid shows in both lists. */
  refreshSportsStates = () => {
    void this.getPlayers();
    void catalogueStore.getAcademiesOfTab(membershipNumber());
  };

  /** An instalment lies in the cart now. */
  markInstalment = (id: string | number) => {
    const { reservationInstalments = [] } = this.platyerDetails?.reservationInfo ?? {};
    for (const instalment of reservationInstalments) {
      if (isSameId(instalment.reservationInstalmentId, id)) instalment.isExistsInCart = true;
    }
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
    then: () => void,
    tell: (failure: unknown) => void = tellFailure,
  ): Promise<boolean> {
    const { signOuts } = memberStore;
    let isUntold = false;
    const isDone = await ask(
      this,
      'playerDetailsState',
      {
        operation,
        params: body,
        request: () =>
          newSrsAxios.post<SrsPlayerDetails>(path, body).catch((failure: unknown) => {
            isUntold = true;
            throw failure;
          }),
        then,
        tell: failure => {
          isUntold = false;
          tell(failure);
          this.lookAgain();
        },
      },
      details => (this.platyerDetails = details),
    );
    // Whoever has gone on, such as to the next child, hears of a failure all the same.
    if (isUntold && signOuts === memberStore.signOuts) tellFailure();
    return isDone;
  }

  /** What seems to have failed may be done, if only the answer was lost; a second try would be refused. */
  private lookAgain(): void {
    const { academyId } = catalogueStore.selectedAcademy ?? {};
    const { playerId, fileNumber } = this.platyerDetails?.playerInfo ?? {};
    if (academyId === undefined || !playerId || !fileNumber) return;
    void this.getPlayerDetails({ playerId, fileNumber, academyId });
    void counterStore.getCartCounter();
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

interface ReservationOptions {
  /** Leaves the cart's counter alone. */
  IdleCartState?: boolean;
  /** Leaves the lists of players and academies alone. */
  IdleSportsState?: boolean;
  onRefusal?(): void;
}

export const playersStore = new PlayersStore();
forgetAtSignOut(playersStore);
