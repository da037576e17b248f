import { makeAutoObservable } from 'mobx';

import { LoadingState } from '@/core/enums';
import { forgetAtSignOut } from '@/core/forgetAtSignOut';
import { isSameId, type Id } from '@/core/ids';
import { multiply } from '@/core/money';
import { dropAnswers } from '@/core/operation';

import { catalogueStore } from '../academies/CatalogueStore';
import { ask, follow, newSrsAxios } from '../ask';
import { sportsEndpoints } from '../endpoints';
import { playersStore } from '../players/PlayersStore';
import type { SrsLockerSerial } from '../records';

/** The locker that is being rented. */
interface LockerReservation {
  lockerOptionId: Id;
  /** For how long. */
  lockerOptionDetailId: Id;
  termsAgreed: boolean;
  /** At most one: a reservation holds no more. */
  lockersSerials: SrsLockerSerial[];
}

const nothingChosen = (): LockerReservation => ({
  lockerOptionId: '',
  lockerOptionDetailId: '',
  termsAgreed: false,
  lockersSerials: [],
});

/** Lockers, rented step by step. */
class LockersStore {
  lockerReservationDto = nothingChosen();
  lockerSerialNumbers: SrsLockerSerial[] = [];
  lockersSerialState = LoadingState.IDLE;
  lockerRegestrationState = LoadingState.IDLE;
  lockerReservationState = LoadingState.IDLE;

  constructor() {
    makeAutoObservable(this);
  }

  get lockerViewData() {
    const lockersOptions = playersStore.platyerDetails?.reservationInfo?.reservationOptions ?? [];
    const { lockerOptionId } = this.lockerReservationDto;
    const chosen = lockersOptions.find(({ id }) => isSameId(id, lockerOptionId));
    return { lockersOptions, lockerOptionDetails: chosen?.reservationOptionDetails ?? [] };
  }

  get TOTAL_AMOUNT(): number {
    const { lockerOptionDetailId, lockersSerials } = this.lockerReservationDto;
    const { lockerOptionDetails } = this.lockerViewData;
    const chosen = lockerOptionDetails.find(({ id }) => isSameId(id, lockerOptionDetailId));
    return multiply(chosen?.amount ?? 0, lockersSerials.length);
  }

  handleRegistration = (branchId: string) =>
    follow(this, 'lockerRegestrationState', () => playersStore.registerSelf(branchId));

  /** Takes a changed booking, and asks for the free lockers once it says which size and how long. */
  handleLockerAvilableTimes = async (changes: Partial<LockerReservation>): Promise<void> => {
    Object.assign(this.lockerReservationDto, changes);
    const { lockerOptionId, lockerOptionDetailId } = this.lockerReservationDto;
    if (lockerOptionId && lockerOptionDetailId) await this.getLockerSerialNumbers();
  };

  /** Takes back for how long, and the locker that hung on it. */
  clearPeriod = () => {
    this.clearSerials();
    this.lockerReservationDto.lockerOptionDetailId = '';
  };

  getLockerSerialNumbers = () => {
    this.chooseSerials([]);
    const { lockerOptionId } = this.lockerReservationDto;
    return ask(
      this,
      'lockersSerialState',
      {
        request: () =>
          newSrsAxios.get<SrsLockerSerial[]>(sportsEndpoints.getLockers(lockerOptionId)),
      },
      serials => (this.lockerSerialNumbers = serials),
    );
  };

  chooseSerials = (lockersSerials: SrsLockerSerial[]) => {
    this.lockerReservationDto.lockersSerials = lockersSerials;
    if (lockersSerials.length === 0) this.lockerReservationDto.termsAgreed = false;
  };

  addToCart = () =>
    follow(
      this,
      'lockerReservationState',
      // Somebody else may have been faster.
      () => playersStore.reserveForSelf(this.reservationBody, this.getLockerSerialNumbers),
      () => this.resetScreen(1),
    );

  /** Goes back to a step, and clears it: 1 and 2 are the lockers, 3 is the branch. */
  resetScreen = (level: 1 | 2 | 3) => {
    if (level <= 2) catalogueStore.selectedAcademy = undefined;
    playersStore.clearOwnPlayer();
    dropAnswers(this, 'lockerRegestrationState');
    dropAnswers(this, 'lockerReservationState');
    this.clearSerials();
    this.lockerReservationDto = nothingChosen();
  };

  private get reservationBody() {
    const { lockerOptionId, lockerOptionDetailId, lockersSerials } = this.lockerReservationDto;
    const { fromDate, toDate } = playersStore.platyerDetails?.reservationInfo ?? {};
    return {
      reservationOptions: [lockerOptionId],
      reservationOptionDetails: [lockerOptionDetailId],
      assetId: lockersSerials[0]?.id,
      fromDate,
      toDate,
    };
  }

  private clearSerials(): void {
    dropAnswers(this, 'lockersSerialState');
    this.lockerSerialNumbers = [];
    this.chooseSerials([]);
  }
}

export const lockersStore = new LockersStore();
forgetAtSignOut(lockersStore);
