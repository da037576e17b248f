import { Connections } from '@/core/api/connections';
import { notificationBannerStore } from '@/core/banner';
import { navigationStore } from '@/core/navigation';
import { routeTable } from '@/core/services';
import {
  facilityRatingStore,
  type FacilityQuestion,
  type FormResponse,
} from '@/facilities/FacilityRatingStore';

import { decimal, dispatchCode } from './dispatch';
import { isNewlySeen, keepHolding } from './heldCode';
import { RatingForm } from './RatingForm';

const question = (questionId: number, type: string, more: Partial<FacilityQuestion> = {}) => ({
  questionId,
  type,
  title: '',
  isMandatory: false,
  previewType: '',
  questionOptions: [
    { questionOptionId: questionId * 10, text: 'First' },
    { questionOptionId: questionId * 10 + 1, text: 'Second' },
  ],
  ...more,
});

const cleanliness = question(9, 'MCQ', { isMandatory: true });
const staff = question(4, 'MCQ', { previewType: 'SELF_SELECT' });
const form = {
  questionsFormId: 1,
  questions: [question(1, 'RATING'), cleanliness, staff, question(5, 'TEXT')],
};

describe('a rating', () => {
  test('asks the unhappy for reasons, and keeps what they say when they think better of it', () => {
    const rating = new RatingForm(form);
    expect(rating.asksForReasons).toBe(false);
    rating.setScore(2);
    expect(rating.asksForReasons).toBe(true);
    expect(rating.check()).toBe(false);
    rating.setReasons(cleanliness, [91]);
    rating.toggle(staff);
    rating.toggle(staff);
    rating.setNote('Cold showers');
    expect(rating.check()).toBe(true);

    rating.setScore(4);
    expect(rating.answers).toEqual([
      { questionId: 5, type: 'TEXT', value: 'Cold showers' },
      { questionId: 1, type: 'RATING', value: 4 },
      { questionId: 4, type: 'MCQ', value: [], questionOptionIds: [] },
      { questionId: 9, type: 'MCQ', value: [91], questionOptionIds: [] },
    ]);
  });

  test('begins with what the member said before', () => {
    const before: FormResponse = {
      ratingQuestion: { questionId: 1, type: 'RATING', value: 3 },
      textQuestion: { questionId: 5, type: 'TEXT', value: 'Dusty' },
      mcqQuestions: [
        { questionId: 9, value: 91 },
        { questionId: 9, value: 90 },
      ],
    };
    const rating = new RatingForm(form, before);
    expect(rating).toMatchObject({ score: 3, note: 'Dusty', isNoteTicked: true });
    expect(rating.reasonsFor(cleanliness)).toEqual([91, 90]);
  });

  test('sends earlier reasons back as they came, unless the member has seen them', () => {
    const before: FormResponse = {
      ratingQuestion: { questionId: 1, type: 'RATING', value: '5' },
      mcqQuestions: [
        { questionId: '9', value: '91', isMandatory: true },
        { questionId: 4, value: 40 },
      ],
    };
    const rating = new RatingForm(form, before);
    expect(rating.score).toBe(5);
    const earlier = { type: 'MCQ', questionOptionIds: [] };
    expect(rating.answers.slice(2)).toEqual([
      { ...earlier, questionId: '9', value: ['91'], isMandatory: true },
      { ...earlier, questionId: 4, value: [40], isMandatory: undefined },
    ]);
    rating.setScore(3);
    expect(rating.check()).toBe(true);
    rating.setScore(4);
    expect(rating.answers.slice(2)).toEqual([
      { ...earlier, questionId: 4, value: [40] },
      { ...earlier, questionId: 9, value: [91] },
    ]);
  });

  test('sends an empty note for a form that asks for none', () => {
    const rating = new RatingForm({ questionsFormId: 1, questions: [question(1, 'RATING')] });
    expect(rating.answers[0]).toEqual({ questionId: '', type: 'TEXT', value: '' });
  });
});

describe('a scanned code', () => {
  const get = jest.spyOn(Connections.tavrosaAxios, 'httpGet');
  let opened: unknown[] = [];
  /** The place that `rememberPlace` tells apart. */
  let place = 'redirectScannedQRScreen';

  const isRated = (path: string) => path.includes('/questions-forms/57/');

  beforeEach(() => {
    opened = [];
    place = 'redirectScannedQRScreen';
    notificationBannerStore.notificationBannerQueue = [];
    navigationStore.setRef({
      isReady: () => true,
      canGoBack: () => false,
      getRootState: () => ({ index: 0, routes: [{ name: place }] }),
      getCurrentRoute: () => ({ name: place, key: place }),
      dispatch: ({
        payload,
      }: {
        payload: { name?: string; params?: object; routes?: object[] };
      }) => {
        opened.push(payload.routes ?? [payload.name, payload.params]);
      },
    } as never);
    routeTable.fill({
      getScreenCountries: () => [],
      openFromOutside: () => {},
      openFromLink: name => {
        if (name === 'clubCapacityScreen') place = name;
      },
    });
    get.mockImplementation(async path => {
      const [, id] = /^\/facilities\/(?:group\/)?(\d+)/.exec(path) ?? [];
      if (path.includes('/responses')) {
        if (isRated(path)) return { data: { mcqQuestions: [] } };
        throw new Error('Not rated yet');
      }
      if (!['12', '56', '57'].includes(id)) throw new Error('No such facility');
      if (path.includes('/group/')) return { data: { facilityGroup: {}, facilities: [] } };
      if (path.endsWith('/questions-form')) return { data: { questionsFormId: id, questions: [] } };
      return { data: { facilityId: Number(id) } };
    });
  });

  const fromScanner = { backToScreen: 'qrScanning', fromDeepLink: undefined };

  test.each<[string, unknown]>([
    ['56', ['ratingFacility', fromScanner]],
    ['57', ['PreviouslyRatedFacility', { id: 57, backToScreen: 'qrScanning' }]],
    ['group_12', ['facilitiesGroupScreen', fromScanner]],
    ['group_12_3', ['facilitiesGroupScreen', fromScanner]],
  ])('%s opens its screen', async (code, screen) => {
    await dispatchCode(code, () => true);
    expect(opened).toEqual([screen]);
  });

  test('with a route’s name opens that', async () => {
    await dispatchCode('navigation_clubCapacityScreen', () => true);
    expect(place).toBe('clubCapacityScreen');
    expect(notificationBannerStore.notificationBannerQueue).toEqual([]);
  });

  test.each(['99', 'Group_12', 'group_99', 'group_', 'navigation_nowhere', '../users/me', '0x38'])(
    '%s leads back',
    async code => {
      // A group that was scanned before must not show in place of this one.
      await facilityRatingStore.getFacilitiesGroup(12);
      await dispatchCode(code, () => true);
      expect(opened).toEqual([[expect.objectContaining({ name: 'main' })]]);
      expect(notificationBannerStore.notificationBannerQueue).toMatchObject([
        { text: 'INVALID_QR_CODE' },
      ]);
    },
  );

  test('opens nothing once another has been scanned', async () => {
    let isFirstWanted = true;
    const first = dispatchCode('57', () => isFirstWanted);
    isFirstWanted = false;
    await Promise.all([first, dispatchCode('56', () => true)]);
    expect(opened).toEqual([['ratingFacility', fromScanner]]);
    expect(facilityRatingStore.selectedFacility).toMatchObject({ facilityId: 56 });
    expect(facilityRatingStore.userFormResponse).toBeUndefined();
  });

  test('counts once for as long as it is held before the camera', () => {
    jest.useFakeTimers();
    const look = (after: number) => {
      jest.advanceTimersByTime(after);
      return isNewlySeen('code');
    };
    expect([look(0), look(200), look(1000), look(1000)]).toEqual([true, false, false, false]);
    jest.advanceTimersByTime(60_000);
    keepHolding();
    expect([look(200), look(2000)]).toEqual([false, true]);
    // Opening it has failed, and the phone stays where it is.
    keepHolding();
    const seconds = Array.from({ length: 9 }, () => look(1000));
    expect(seconds.flatMap((counts, index) => (counts ? index + 1 : []))).toEqual([6]);
    jest.useRealTimers();
  });
});

test.each([
  ['57', 57],
  ['', NaN],
  ['5e1', NaN],
  [' 57', NaN],
])('%j read as a number is %d', (text, number) => expect(decimal(text)).toBe(number));
