import { makeAutoObservable } from 'mobx';

import { memberStore } from '@/account/member/MemberStore';
import { LoadingState } from '@/core/enums';
import { forgetAtSignOut } from '@/core/forgetAtSignOut';
import { isSameId } from '@/core/ids';
import { dropAnswers, refresh } from '@/core/operation';

import { ask, newSrsAxios } from '../ask';
import { counterStore } from '../CounterStore';
import { sportsEndpoints } from '../endpoints';
import type { SrsAcademy } from '../records';
import { SRS_TYPE } from '../vocabulary';

interface AcademiesQuery {
  fileNumber: string;
  sportTypeId: SRS_TYPE;
  name: string;
}

const askAcademies = (params: AcademiesQuery) =>
  newSrsAxios.get<SrsAcademy[]>(sportsEndpoints.getAcademies, { params });

const plain = (text = '') => text.trim().toLocaleLowerCase();

/** What the sports tab offers, and what of it the member has opened. */
class CatalogueStore {
  activeTab = SRS_TYPE.ACADEMIES;
  academies: SrsAcademy[] = [];
  academiesState = LoadingState.IDLE;
  selectedAcademy: SrsAcademy | undefined = undefined;
  isSeenIntroVideo = false;
  isSeenMedicalCheckup = false;
  /** Which of the academies the list shows. */
  filter = { text: '', type: SRS_TYPE.ACADEMIES };

  constructor() {
    makeAutoObservable(this);
  }

  get filteredAcademies(): SrsAcademy[] {
    const { text, type } = this.filter;
    return this.academies.filter(
      ({ sportTypeId, name, nameArabic }) =>
        isSameId(sportTypeId, type) &&
        [name, nameArabic].some(each => plain(each).includes(plain(text))),
    );
  }

  /** The academy whose page opens; courts and lockers are booked in their tabs. */
  get openedAcademy(): SrsAcademy | undefined {
    const { selectedAcademy } = this;
    return isSameId(selectedAcademy?.sportTypeId, SRS_TYPE.ACADEMIES) ? selectedAcademy : undefined;
  }

  getAcademies = (params: AcademiesQuery, localType: SRS_TYPE) => {
    this.academies = [];
    return ask(
      this,
      'academiesState',
      {
        operation: 'getAcademies',
        params: { params, localType },
        request: () => askAcademies(params),
        then: counterStore.getCartCounter,
      },
      academies => {
        this.academies = academies;
        this.filterAcadmiesByType(localType);
      },
    );
  };

  /** For whoever comes back: bookings may have been paid or cancelled on another page. The search stays. */
  refreshAcademies = () => {
    const fileNumber = memberStore.user?.membershipId ?? '';
    return ask(
      this,
      'academiesState',
      { request: () => askAcademies({ fileNumber, sportTypeId: SRS_TYPE.ALL, name: '' }) },
      academies => (this.academies = academies),
      refresh,
    );
  };

  /** Another tab has a list of its own. */
  setActiveTab = (tab: SRS_TYPE) => {
    dropAnswers(this, 'academiesState');
    this.academies = [];
    this.activeTab = tab;
    this.filterAcadmiesByType(tab);
  };

  getAcademiesList = () => this.getAcademiesOfTab(memberStore.user?.membershipId ?? '');

  /** What the server is asked for in the tab that is open. */
  getAcademiesOfTab = (fileNumber: string) => {
    const { activeTab } = this;
    const sportTypeId = activeTab === SRS_TYPE.ACADEMIES ? SRS_TYPE.ALL : activeTab;
    return this.getAcademies({ fileNumber, sportTypeId, name: '' }, activeTab);
  };

  filterAcadmies = (text: string, type: SRS_TYPE) => {
    this.filter = { text, type };
  };

  filterAcadmiesByType = (type: SRS_TYPE) => this.filterAcadmies('', type);

  seenMedicalCheckup = (isSeen: boolean) => {
    this.isSeenMedicalCheckup = isSeen;
  };
}

export const catalogueStore = new CatalogueStore();
forgetAtSignOut(catalogueStore, ['activeTab', 'isSeenIntroVideo', 'isSeenMedicalCheckup']);
