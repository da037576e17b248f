import { makeAutoObservable } from 'mobx';

import { showError } from '@/core/banner';
import { LoadingState } from '@/core/enums';
import { forgetAtSignOut } from '@/core/forgetAtSignOut';
import type { Id } from '@/core/ids';
import { addUp } from '@/core/money';
import { dropAnswers } from '@/core/operation';
import { translate } from '@/core/texts';

import { catalogueStore } from '../academies/CatalogueStore';
import { ask, askHours } from '../ask';
import { withoutId } from '../courts/CourtsStore';
import { sportsEndpoints } from '../endpoints';
import { playersStore } from '../players/PlayersStore';
import type {
  SrsCourt,
  SrsLevelGroup,
  SrsOptionDetail,
  SrsReservationInfo,
  SrsReservationOption,
  SrsTimeSlot,
} from '../records';
import { tellMaximum } from '../tell';
import { findFault } from './formFaults';
import { toViewDaysSchedule, type ScheduleView } from './weekDays';

/** An hour of a coach's week that the member has picked, with whose and where it is. */
export interface ChosenHour extends SrsTimeSlot {
  id: string;
  coachId: string | number;
  courtId: string | number;
  coachName?: string;
  coachNameArabic?: string;
  courtName?: string;
  courtNameArabic?: string;
}

export enum FormType {
  RESERVATION = 'RESERVATION',
  WAITING = 'WAITING',
  ADDED_TO_WAITING = 'ADDED_TO_WAITING',
}

interface ReservationForm {
  /** Positions in the lists that the server sent, in the order in which they were chosen. */
  optionIndex: number;
  optionsDetailsIndexes: number[];
  groupsIndexes: number[];
  acceptTerms: boolean;
  /** By the places of court and coach and the hour's id: "0_1_3_2". */
  coachSchedles: Record<string, ChosenHour>;
}

const RESERVATION_FORM_DEFAULT_VALUE = (): ReservationForm => ({
  optionIndex: -1,
  optionsDetailsIndexes: [],
  groupsIndexes: [],
  acceptTerms: false,
  coachSchedles: {},
});

/** The training that is being booked for a player: a package, and a group or hours of coaches. */
class FormStore {
  reservationForm = RESERVATION_FORM_DEFAULT_VALUE();
  selectedCourtIndex = -1;
  selectedCoachIndex = -1;
  scheduleView: ScheduleView | undefined = undefined;
  scheduleViewState = LoadingState.IDLE;

  constructor() {
    makeAutoObservable(this);
  }

  get reservationInfo(): SrsReservationInfo {
    return playersStore.platyerDetails?.reservationInfo ?? {};
  }

  get option(): SrsReservationOption | undefined {
    return this.reservationInfo.reservationOptions?.[this.reservationForm.optionIndex];
  }

  get chosenDetails(): SrsOptionDetail[] {
    const { reservationOptionDetails: details = [] } = this.option ?? {};
    return this.reservationForm.optionsDetailsIndexes.flatMap(index => details[index] ?? []);
  }

  get chosenGroups(): SrsLevelGroup[] {
    const { availableGroups: groups } = this.reservationInfo;
    return this.reservationForm.groupsIndexes.flatMap(index => groups?.[index] ?? []);
  }

  get chosenHours(): ChosenHour[] {
    return Object.values(this.reservationForm.coachSchedles);
  }

  get court(): SrsCourt | undefined {
    return this.reservationInfo.availableCourts?.[this.selectedCourtIndex];
  }

  /** How many hours a week belong to the package. */
  get sessionsCount(): number {
    const details = this.option?.reservationOptionDetails ?? [];
    return details.find(detail => detail.trainingSessionsCount)?.trainingSessionsCount ?? 0;
  }

  get isValidReservationForm(): boolean {
    const { optionIndex, acceptTerms, groupsIndexes, optionsDetailsIndexes } = this.reservationForm;
    const hasPlace = groupsIndexes.length > 0 || this.chosenHours.length > 0;
    return acceptTerms && optionIndex > -1 && optionsDetailsIndexes.length > 0 && hasPlace;
  }

  get totalReservationAmount(): number {
    return addUp(this.chosenDetails.map(({ amount }) => amount ?? 0));
  }

  /** What the form's button does. */
  get getFormType(): FormType {
    const { groupsIndexes } = this.reservationForm;
    const [group] = this.chosenGroups;
    const hasCourts = !!this.reservationInfo.availableCourts?.length;
    if (groupsIndexes.length !== 1 || hasCourts || !group?.isWaitingList) {
      return FormType.RESERVATION;
    }
    const { registrationId = '' } = playersStore.platyerDetails?.registrationInfo ?? {};
    return group.waitingListIds?.includes(registrationId)
      ? FormType.ADDED_TO_WAITING
      : FormType.WAITING;
  }

  setReservationFormOptionIndex = (index: number | undefined) => {
    if (typeof index === 'number') this.reservationForm.optionIndex = index;
  };

  setReservationFormOptionsDetailsIndexes = (indexes: number[]) => {
    this.reservationForm.optionsDetailsIndexes = indexes;
  };

  setReservationFormGroupIndexes = (indexes: number[]) => {
    this.reservationForm.groupsIndexes = indexes;
  };

  setRservationFormCoachSchedules = (key: string, hour: ChosenHour) => {
    this.reservationForm.coachSchedles = { ...this.reservationForm.coachSchedles, [key]: hour };
  };

  removeRservationFormCoachScheduleIds = (key: string) => {
    const { [key]: _removed, ...others } = this.reservationForm.coachSchedles;
    this.reservationForm.coachSchedles = others;
  };

  chooseCourt = (index: number | undefined) => {
    // The mark of the same court may come and go.
    if (index === undefined || index === this.selectedCourtIndex) return;
    this.selectedCourtIndex = index;
    this.selectedCoachIndex = -1;
    this.clearSchedule();
  };

  chooseCoach = (index: number | undefined) => {
    const hasFailed = this.scheduleViewState === LoadingState.ERROR;
    if (index === undefined || (index === this.selectedCoachIndex && !hasFailed)) return;
    this.selectedCoachIndex = index;
    this.loadSchedule();
  };

  /** Asks for the hours of the chosen coach. */
  loadSchedule = () => {
    const { playerInfo, registrationInfo } = playersStore.platyerDetails ?? {};
    const coach = this.court?.coaches?.[this.selectedCoachIndex];
    if (!coach) return;
    void this.getCoachesDurations({
      academyId: catalogueStore.selectedAcademy?.academyId,
      levelId: registrationInfo?.academyLevel?.id,
      branchId: registrationInfo?.branch?.id,
      coachId: coach.coachId,
      courtId: this.court?.courtId,
      fromDate: this.reservationInfo.fromDate,
      playerId: playerInfo?.playerId,
    });
  };

  getCoachesDurations = (query: object) =>
    ask(
      this,
      'scheduleViewState',
      {
        operation: 'getCoachesDurations',
        params: { data: query },
        request: () => askHours(sportsEndpoints.getCoachTimes, query),
      },
      hours => (this.scheduleView = toViewDaysSchedule(hours)),
    );

  /** The key of an hour in the schedule that is shown. */
  keyOf = ({ id }: Pick<ChosenHour, 'id'>): string =>
    [this.selectedCourtIndex, this.selectedCoachIndex, id].join('_');

  toggleHour = (hour: SrsTimeSlot & { id: string }) => {
    const key = this.keyOf(hour);
    const { coachSchedles } = this.reservationForm;
    if (key in coachSchedles) return this.removeRservationFormCoachScheduleIds(key);

    const most = this.sessionsCount;
    if (this.chosenHours.length >= most) {
      if (most !== 1) return tellMaximum(most);
      this.reservationForm.coachSchedles = {};
    }
    const { court } = this;
    const coach = court?.coaches?.[this.selectedCoachIndex];
    if (!court || !coach) return undefined;
    return this.setRservationFormCoachSchedules(key, {
      ...hour,
      coachId: coach.coachId,
      courtId: court.courtId,
      coachName: coach.name,
      coachNameArabic: coach.nameArabic,
      courtName: court.name,
      courtNameArabic: court.nameArabic,
    });
  };

  addToCart = async (): Promise<void> => {
    const fault = findFault(this);
    if (fault) return showError(fault);
    const body = this.reservationBody;
    if (!body) return showError(translate('NOT_ADDED_TO_CART'));
    await playersStore.createReservation(body);
  };

  addToWaitingList = () =>
    playersStore.addToWaitingList({
      reservationPeriodsIds: this.chosenDetailIds,
      groupId: this.chosenGroups[0]?.levelGroupId,
      registrationId: playersStore.platyerDetails?.registrationInfo?.registrationId,
    });

  /** The next player starts with an empty form. */
  close = () => {
    this.reservationForm = RESERVATION_FORM_DEFAULT_VALUE();
    this.selectedCourtIndex = -1;
    this.selectedCoachIndex = -1;
    this.clearSchedule();
  };

  private get chosenDetailIds(): Id[] {
    return this.chosenDetails.flatMap(({ id }) => id || []);
  }

  /** None while something is missing. Several groups can be chosen, but the server takes one. */
  private get reservationBody() {
    const { fromDate, toDate, availableGroups = [] } = this.reservationInfo;
    const { playerInfo, registrationInfo } = playersStore.platyerDetails ?? {};
    const [group] = this.chosenGroups;
    if (!fromDate || !toDate || (availableGroups.length > 0 && !group)) return undefined;
    return {
      levelGroupId: group?.levelGroupId,
      reservationOptions: [this.option?.id],
      reservationOptionDetails: this.chosenDetailIds,
      academyId: catalogueStore.selectedAcademy?.academyId,
      playerId: playerInfo?.playerId,
      registrationId: registrationInfo?.registrationId,
      selectedTimes: this.chosenHours.length > 0 ? this.chosenHours.map(withoutId) : undefined,
      fromDate,
      toDate,
    };
  }

  private clearSchedule(): void {
    dropAnswers(this, 'scheduleViewState');
    this.scheduleView = undefined;
  }
}

export const formStore = new FormStore();
forgetAtSignOut(formStore);
