import { makeAutoObservable } from 'mobx';

import { Connections } from '@/core/api/connections';
import type { Body } from '@/core/api/ExtendedAxios';
import { showError } from '@/core/banner';
import { LoadingState } from '@/core/enums';
import { errorBodyOf } from '@/core/failure';
import type { Id } from '@/core/ids';
import { listOf } from '@/core/keptAnswers';
import { dropAnswers, load } from '@/core/operation';
import { translate } from '@/core/texts';

import { academiesEndpoints } from '../endpoints';
import type { AcademyGroup, PickerItem } from './types';

const { tavrosaAxios } = Connections;

interface Choice {
  name?: string;
  value: Id;
}

/** Pickers show a `label`, where the server writes a `name`. */
const toPickerItem = ({ name, ...choice }: Choice): PickerItem => ({
  ...choice,
  label: name ?? '',
});

async function getChoices(path: string): Promise<PickerItem[]> {
  const { data } = await tavrosaAxios.httpGet<Body<Choice[] | undefined>>(path);
  return listOf(data).map(toPickerItem);
}

export const askGroups = (...asked: Parameters<typeof academiesEndpoints.getAvailableGroups>) =>
  tavrosaAxios.httpGet<Body<AcademyGroup[]>>(academiesEndpoints.getAvailableGroups(...asked));

/** What a member chooses from to find a group: start date, payment option, duration. */
export class GroupChoices {
  startDatesList: PickerItem[] = [];
  startDatesState = LoadingState.IDLE;
  priceOptionsList: PickerItem[] = [];
  priceOptionsState = LoadingState.IDLE;
  /** The durations of the chosen payment option. */
  pricesList: PickerItem[] = [];
  isLoadingPricesList = LoadingState.IDLE;
  availableGroups: AcademyGroup[] = [];
  isLoadingGroups = LoadingState.IDLE;
  availableGroupsError: string | null = null;

  constructor(private readonly tell: (failure: unknown) => void) {
    makeAutoObservable<this, 'tell'>(this, { tell: false }, { autoBind: true });
  }

  get isLoadingDropDownsData(): boolean {
    return [this.startDatesState, this.priceOptionsState].includes(LoadingState.LOADING);
  }

  get haveDropDownsFailed(): boolean {
    return [this.startDatesState, this.priceOptionsState].includes(LoadingState.ERROR);
  }

  /** For the next booking; what is still under way for the last one no longer counts. */
  reset(): void {
    dropAnswers(this, 'startDatesState');
    dropAnswers(this, 'priceOptionsState');
    dropAnswers(this, 'isLoadingPricesList');
    dropAnswers(this, 'isLoadingGroups');
    this.startDatesList = [];
    this.priceOptionsList = [];
    this.pricesList = [];
    this.availableGroups = [];
    this.availableGroupsError = null;
  }

  getStartDates(academyId: Id, fromDate: string): Promise<void> {
    return load(
      this,
      'startDatesState',
      () => getChoices(academiesEndpoints.getStartDates(academyId, fromDate)),
      choices => (this.startDatesList = choices),
      this.tell,
    );
  }

  getPaymentOptions(academyId: Id, currentLevel: Id, branchId: Id): Promise<void> {
    return load(
      this,
      'priceOptionsState',
      () => getChoices(academiesEndpoints.getPaymentOptions(academyId, currentLevel, branchId)),
      choices => (this.priceOptionsList = choices),
      this.tell,
    );
  }

  getReservationPeriods(
    ...asked: Parameters<typeof academiesEndpoints.getReservationPeriods>
  ): Promise<void> {
    return load(
      this,
      'isLoadingPricesList',
      () => getChoices(academiesEndpoints.getReservationPeriods(...asked)),
      choices => (this.pricesList = choices),
      this.tell,
    );
  }

  getAvailableGroupList(
    ...asked: Parameters<typeof academiesEndpoints.getAvailableGroups>
  ): Promise<void> {
    this.availableGroupsError = null;
    return load(
      this,
      'isLoadingGroups',
      () => askGroups(...asked),
      ({ data }) => (this.availableGroups = data),
      failure => {
        this.availableGroups = [];
        this.availableGroupsError = errorBodyOf(failure)?.message ?? null;
        showError(translate('SRS_NO_AVAILABLE_GROUPS'));
      },
    );
  }
}
