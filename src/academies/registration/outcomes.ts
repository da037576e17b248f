import { academiesImages } from '@/assets/academies';
import { navigationStore } from '@/core/navigation';
import { TABS } from '@/core/tabs';

import { srsStore } from '../SRSstore';

const { invalidAge, updateInfo, success, triangleSrsError, whiteBoardSrs } = academiesImages.sports;

// In place of the result: some of them lead here by every way back.
const toClubs = () => navigationStore.leaveTo('clubs');
const toForm = () => navigationStore.navigateTo('AddSportScreen');
const toTabs = () => navigationStore.resetToTab(TABS.CLUBS);

function toReservation(): void {
  const { membershipId, academyId } = srsStore.registration;
  navigationStore.openRoute('AcademyReservationScreen', { membershipId, academyId });
}

/** How a step of the sports road can end: what its page says, by the keys of the texts, and does. */
export interface Outcome {
  title: string;
  heading: string;
  /** Without one the server explains it. */
  text?: string;
  label: string;
  drawing: typeof success;
  /** What the button does; one screen back without it, as for the next. */
  press?(): void;
  back?(): void;
}

const wordsOf = (prefix: string) => ({
  title: `${prefix}_TITLE`,
  heading: `${prefix}_HEADER`,
  text: `${prefix}_BODY`,
  label: `${prefix}_BUTTON`,
});

const DEFAULT: Outcome = {
  ...wordsOf('SRS_DEFAULT_ERROR'),
  drawing: invalidAge,
  press: toClubs,
};

const OUTCOMES = new Map<string | undefined, Outcome>([
  [
    'ALREADY_REGISTERED',
    {
      ...wordsOf('SRS_ALREADY_REGSISTERD'),
      title: 'SRS_ALREAD_REGISTERD_TITLE',
      drawing: invalidAge,
    },
  ],
  ['MISSING_BIRTH_DATE', { ...wordsOf('SRS_MISSING_BIRTH_DATE'), drawing: updateInfo }],
  ['INVALID_AGE_BRACKET', { ...wordsOf('SRS_INVALID_AGE_BRACKET'), drawing: invalidAge }],
  ['INVALID_BRANCH', { ...wordsOf('SRS_INVALID_BRANCH'), drawing: invalidAge }],
  ['INVALID_ACADEMY', { ...wordsOf('SRS_INVALID_ACADEMY'), drawing: invalidAge }],
  ['INVALID_GENDER', { ...wordsOf('SRS_INVALID_GENDER'), drawing: invalidAge }],
  ['INVALID_MEMBER_ID', { ...wordsOf('SRS_INVALID_MEMBER_ID'), drawing: invalidAge }],
  ['SUCCESS', { ...wordsOf('SRS_SUCCESS'), drawing: success, press: toReservation, back: toTabs }],
  [
    'CANT_SUBSCRIBE_NOW',
    { ...wordsOf('SRS_CANT_SUBSCRIBE_NOW'), drawing: triangleSrsError, press: toForm },
  ],
  ['FULL_GROUPS', { ...wordsOf('SRS_FULL_GROUPS'), drawing: whiteBoardSrs, press: toForm }],
  [
    'OWE_LAST_RESERVATION_FEES',
    {
      ...wordsOf('SRS_OWE_LAST_RESERVATION_FEES'),
      drawing: invalidAge,
      press: toClubs,
      back: toClubs,
    },
  ],
  ['MISSING_DATA', { ...wordsOf('SRS_MISSING_DATA'), drawing: updateInfo, press: toClubs }],
  [
    'PAYLATER',
    {
      ...wordsOf('SRS_SUCCESS'),
      text: 'SRS_PAY_BEFORE_DUE_DATE',
      drawing: success,
      press: toClubs,
    },
  ],
  [
    'INELIGIBLE_TO_REGISTER',
    {
      title: 'SRS_INELEGABLE',
      heading: 'SRS_INELEGABLE_TO_REGISTER',
      label: 'BACK',
      drawing: invalidAge,
    },
  ],
  [
    'ADD_PLAYER_SUCCESS',
    {
      title: 'SRS_ADD_PLAYER_SUCCESS_TITLE',
      heading: 'SRS_ADD_PLAYER_SUCCESS_TITLE',
      text: 'SRS_ADD_PLAYER_SUCCESS_DISCRIPTION',
      label: 'SRS_ADD_PLAYER_SUCCESS_BUTTON',
      drawing: success,
      press: toTabs,
    },
  ],
]);

/** By the server's reason code, or one of the app's own; others get a general page. */
export const outcomeOf = (code: string | undefined): Outcome => OUTCOMES.get(code) ?? DEFAULT;
