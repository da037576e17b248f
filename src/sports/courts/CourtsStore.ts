import { makeAutoObservable, toJS } from 'mobx';

import { LoadingState } from '@/core/enums';
import { forgetAtSignOut } from '@/core/forgetAtSignOut';
import { isSameId, type Id } from '@/core/ids';
import { multiply } from '@/core/money';
import { dropAnswers } from '@/core/operation';

import { catalogueStore } from '../academies/CatalogueStore';
import { ask, askHours, follow } from '../ask';
import { sportsEndpoints } from '../endpoints';
import { playersStore } from '../players/PlayersStore';
import type { SrsTimeSlot } from '../records';

/** The game that is being booked. */
interface CourtReservation {
  courtId: Id;
  packageOptionId: Id;
  /** A moment of the chosen day. */
  selectedDate: string;
  selectionTime: SrsTimeSlot[];
  termsAgreed: boolean;
}

const nothingChosen = (): CourtReservation => ({
  courtId: '',
  packageOptionId: '',
  selectedDate: '',
  selectionTime: [],
  termsAgreed: false,
});

/** Games at the club's courts, booked step by step. Which hours are free is the club's to say. */
class CourtsStore {
  courtReservationDto = nothingChosen();
  courtAvilableTime: SrsTimeSlot[] = [];
  courtTimeState = LoadingState.IDLE;
  courtRegestrationState = LoadingState.IDLE;
  courtReservationState = LoadingState.IDLE;

  constructor() {
    makeAutoObservable(this);
  }

  /** The first option is the one that is booked. */
  get courtViewData() {
    const { availableCourts: courts = [], reservationOptions = [] } =
      playersStore.platyerDetails?.reservationInfo ?? {};
    const [selectedOption] = reservationOptions;
    return {
      courts,
      detailsList: selectedOption?.reservationOptionDetails ?? [],
      maxSelectionCount: selectedOption?.maxSelectionCount ?? 1,
      selectedOption,
    };
  }

  get TOTAL_AMOUNT(): number {
    const { packageOptionId, selectionTime } = this.courtReservationDto;
    const chosen = this.courtViewData.detailsList.find(({ id }) => isSameId(id, packageOptionId));
    return multiply(chosen?.amount ?? 0, selectionTime.length);
  }

  handleRegistration = (branchId: string) =>
    follow(this, 'courtRegestrationState', () => playersStore.registerSelf(branchId));

  /** Takes a changed booking, and asks for its free hours once it says where, when and how long. */
  handleCourtAvilableTimes = async (changes: Partial<CourtReservation>): Promise<void> => {
    Object.assign(this.courtReservationDto, changes);
    const { courtId, packageOptionId, selectedDate } = this.courtReservationDto;
    if (courtId && packageOptionId && selectedDate) await this.getCourtAvilableTime();
  };

  /** Takes back a step of the booking, and the hours that hung on it. */
  clearStep = (step: 'courtId' | 'packageOptionId' | 'selectedDate') => {
    this.clearTimes();
    this.courtReservationDto[step] = '';
    // The next court asks for a day of its own.
    if (step === 'courtId') this.courtReservationDto.selectedDate = '';
  };

  getCourtAvilableTime = () => {
    const body = toJS(this.courtReservationDto);
    // They were hours of another day, court or length.
    this.chooseTimes([]);
    return ask(
      this,
      'courtTimeState',
      { request: () => askHours(sportsEndpoints.getCourtTimes, body) },
      times => (this.courtAvilableTime = times),
    );
  };

  chooseTimes = (selectionTime: SrsTimeSlot[]) => {
    this.courtReservationDto.selectionTime = selectionTime;
    if (selectionTime.length === 0) this.courtReservationDto.termsAgreed = false;
  };

  addToCart = () =>
    follow(
      this,
      'courtReservationState',
      // Somebody else may have been faster.
      () => playersStore.reserveForSelf(this.reservationBody, this.getCourtAvilableTime),
      () => this.resetScreen(1),
    );

  /** Goes back to a step, and clears it: 1 and 2 are the sport, 3 is the branch. */
  resetScreen = (level: 1 | 2 | 3) => {
    if (level <= 2) catalogueStore.selectedAcademy = undefined;
    playersStore.clearOwnPlayer();
    dropAnswers(this, 'courtRegestrationState');
    dropAnswers(this, 'courtReservationState');
    this.clearTimes();
    this.courtReservationDto = nothingChosen();
  };

  private get reservationBody() {
    const { packageOptionId, selectionTime, selectedDate } = this.courtReservationDto;
    return {
      reservationOptions: [this.courtViewData.selectedOption?.id],
      reservationOptionDetails: [packageOptionId],
      selectedTimes: selectionTime.length > 0 ? selectionTime.map(withoutId) : undefined,
      fromDate: selectedDate,
      toDate: selectedDate,
    };
  }

  private clearTimes(): void {
    dropAnswers(this, 'courtTimeState');
    this.courtAvilableTime = [];
    this.chooseTimes([]);
  }
}

/** The server wants back what it sent, but for the id. */
export const withoutId = <S extends SrsTimeSlot>({ id: _id, ...slot }: S) => slot;

export const courtsStore = new CourtsStore();
forgetAtSignOut(courtsStore);
