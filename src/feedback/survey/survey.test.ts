import { Connections } from '@/core/api/connections';
import { HttpFailure } from '@/core/api/http';
import { notificationBannerStore } from '@/core/banner';
import { signedOut } from '@/core/session';
import { storage } from '@/platform/storage';

import { QuestionPreviewType, QuestionType } from '../questions';
import { mayPass, pageOf, recordOf, type Page, type SurveyQuestion } from './page';
import { SurveyStore } from './SurveyStore';

const { MCQ, RATING, TEXT, CHECKBOX } = QuestionType;
const { EMOJI, SINGLE_SELECT, SLIDER } = QuestionPreviewType;

const question = (questionId: number, more: Partial<SurveyQuestion> = {}): SurveyQuestion => ({
  questionId,
  title: '',
  type: RATING,
  previewType: EMOJI,
  ...more,
});
const choice = question(3, {
  type: MCQ,
  previewType: SINGLE_SELECT,
  questionOptions: [
    { questionOptionId: 31, text: 'Pool' },
    { questionOptionId: 32, text: 'Gym' },
  ],
});
const normal = (questionId: number, value = 1) =>
  recordOf(question(questionId), { value, otherText: '' });

const get = jest.spyOn(Connections.tavrosaAxios, 'httpGet');
const post = jest.spyOn(Connections.tavrosaAxios, 'httpPost');

/** Answers the store's three requests: the list, the survey, and the member's response. */
function serve(questions: SurveyQuestion[] | object, surveyId = 1): void {
  get.mockImplementation(async path => {
    if (path === '/surveys') return { data: [{ surveyId, title: '', description: '' }] };
    if (path !== `/surveys/${surveyId}`) throw new Error('Not answered yet');
    if (!Array.isArray(questions)) throw { response: { status: 409, data: questions } };
    return { data: { questionsForm: { questionsFormId: 9, questions } } };
  });
}

const banners = () => notificationBannerStore.notificationBannerQueue.map(({ text }) => text);

beforeEach(async () => {
  jest.clearAllMocks();
  notificationBannerStore.notificationBannerQueue = [];
  await storage.removeItem('surveyStore');
});

test('the place in the survey outlives a restart, but not another survey', async () => {
  const store = new SurveyStore();
  serve([question(1), question(2), choice]);
  await store.getActiveSurvey();
  expect(store.hasRespondedToCurrentSurvey).toBe(false);
  store.answerQuestion(normal(1));
  store.increamentQuestionIndex();
  store.answerQuestion(normal(2, 4));
  store.answerQuestion(normal(2, 5));
  store.increamentQuestionIndex();
  store.increamentQuestionIndex();
  expect(store.currentQuestionIndex).toBe(2);

  const restarted = new SurveyStore();
  await restarted.getActiveSurvey();
  expect(restarted.currentQuestionIndex).toBe(2);
  expect(Object.values(restarted.answers).map(({ value }) => value)).toEqual([1, 5]);

  restarted.successfullySubmitted = true;
  serve([question(2), question(8), question(9)], 2);
  await restarted.getActiveSurvey();
  expect(restarted).toMatchObject({ currentQuestionIndex: 0, successfullySubmitted: false });
  expect(Object.keys(restarted.answers)).toEqual(['2']);
});

test('the answers go out by the ids of their questions', async () => {
  const store = new SurveyStore();
  serve([question(20), choice]);
  await store.getActiveSurvey();
  store.answerQuestion(normal(20));
  store.answerQuestion(recordOf(choice, { value: 32, otherText: '' }));
  post.mockResolvedValueOnce({});
  await store.submitSurveyResponse();
  expect(JSON.parse(JSON.stringify(post.mock.lastCall?.slice(0, 2)))).toEqual([
    '/surveys/1/responses',
    {
      questionsResponses: [
        { questionId: 3, type: MCQ, value: 32, questionOptionIds: [31, 32] },
        { questionId: 20, type: RATING, value: 1 },
      ],
    },
  ]);
  expect(store.successfullySubmitted).toBe(true);
});

test.each([
  [new Error('No connection'), 'ERROR'],
  [{ response: { status: 422, data: { message: 'Too late' } } }, 'Too late'],
])('answers that don’t arrive are kept, and the member hears of it', async (failure, text) => {
  const store = new SurveyStore();
  serve([question(1)]);
  await store.getActiveSurvey();
  store.answerQuestion(normal(1));
  post.mockRejectedValueOnce(failure);
  await expect(store.submitSurveyResponse()).rejects.toBe(failure);
  expect(banners()).toEqual([text]);
  expect(store).toMatchObject({ successfullySubmitted: false, isSubmittingSurvey: false });
  expect(Object.keys(store.answers)).toEqual(['1']);
});

test('answers that had arrived before are not asked for again', async () => {
  const store = new SurveyStore();
  serve([question(1)]);
  await store.getActiveSurvey();
  const data = { reason: 'SURVEY_ALREADY_SUBMITTED', message: 'Answered' };
  post.mockRejectedValueOnce({ response: { status: 409, data } });
  await expect(store.submitSurveyResponse()).rejects.toBeDefined();
  expect(store.errorReason).toBe(data.reason);
});

test('answers that were changed after others had arrived unheard don’t count as sent', async () => {
  const store = new SurveyStore();
  serve([question(1)]);
  await store.getActiveSurvey();
  store.answerQuestion(normal(1, 1));
  get.mockRejectedValue(new HttpFailure('Network Error'));
  post.mockRejectedValueOnce(new HttpFailure('Network Error'));
  await expect(store.submitSurveyResponse()).rejects.toBeDefined();

  const refusal = { response: { status: 409, data: { reason: 'SURVEY_ALREADY_SUBMITTED' } } };
  store.answerQuestion(normal(1, 5));
  get.mockRejectedValue(refusal);
  post.mockRejectedValueOnce(refusal);
  await expect(store.submitSurveyResponse()).rejects.toBe(refusal);
  expect(store.successfullySubmitted).toBe(false);
});

test.each([
  [{ reason: 'SURVEY_ALREADY_SUBMITTED', message: 'Answered' }, []],
  [{ reason: 'CLOSED', message: 'The survey is over' }, ['The survey is over']],
])('a survey refused with %o', async (refusal, told) => {
  const store = new SurveyStore();
  serve(refusal);
  await store.getActiveSurvey();
  expect(store).toMatchObject({ errorReason: refusal.reason, isLoadingSurvey: false });
  expect(banners()).toEqual(told);
});

test('a sign-out leaves nothing of the member', async () => {
  const { surveyStore } = jest.requireActual<typeof import('./SurveyStore')>('./SurveyStore');
  serve([question(1)]);
  await surveyStore.getActiveSurvey();
  surveyStore.answerQuestion(normal(1));
  await signedOut.emit();
  expect(surveyStore).toMatchObject({ answers: {}, survey: undefined });
  expect(await storage.getItem('surveyStore')).not.toContain('RATING');
});

test.each<[string, Page]>([
  ['an option', { value: 32, otherText: '' }],
  ['own words', { otherText: 'The sauna', choice: 'other' }],
  ['no concern', { otherText: '', choice: 'notApplicable' }],
])('a page answered with %s comes back as it was', (_what, page) => {
  expect(pageOf(recordOf(choice, page))).toEqual(page);
});

test.each<[string, Partial<SurveyQuestion>, Partial<Page>, boolean]>([
  ['untouched', {}, {}, false],
  ['a slider at 0', { previewType: SLIDER }, { value: 0 }, true],
  ['options chosen and cleared again', { type: MCQ }, { value: [] }, true],
  ['own words without any', { type: MCQ }, { choice: 'other' }, false],
  ['words whose box was unticked', { type: MCQ }, { otherText: 'Sauna' }, true],
  ['no concern', { type: TEXT }, { choice: 'notApplicable' }, true],
  ['nothing to answer with', { type: CHECKBOX }, {}, true],
  ['a rating that can’t be drawn', { previewType: SINGLE_SELECT }, {}, true],
])('a mandatory question with %s', (_what, more, page, passes) => {
  const asked = question(1, { isMandatory: true, ...more });
  expect(mayPass(asked, { otherText: '', ...page })).toBe(passes);
});
