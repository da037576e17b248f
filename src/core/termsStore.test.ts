import { testBackend } from '~backend/testing';

import { TermsAndConditionsStore } from './termsStore';

const backend = testBackend();

test.each([
  ['a file', { status: 200, body: '<p>Terms</p>' }, { termsAndConditions: '<p>Terms</p>' }],
  [
    'a refusal with a reason',
    { status: 202, body: { reason: 'Not ready' } },
    { termsAndConditionsError: 'Not ready' },
  ],
  ['an error status', { status: 500, body: 'oops' }, { termsAndConditionsError: 'ERROR' }],
  ['a lost connection', { disconnect: true }, { termsAndConditionsError: 'ERROR' }],
])('%s', async (_answer, fault, fields) => {
  backend().desk.faults.push({ path: '/terms.txt', ...fault });
  const store = new TermsAndConditionsStore();
  await store.getTermsAndConditions('terms.txt');
  expect(store).toMatchObject({ isLoadingTermsAndConditions: false, ...fields });
});

test('a late answer doesn’t replace the terms that were asked for since', async () => {
  backend().desk.faults.push(
    { path: '/old.txt', delay: 200, status: 200, body: 'old' },
    { path: '/new.txt', status: 200, body: 'new' },
  );
  const store = new TermsAndConditionsStore();
  const old = store.getTermsAndConditions('old.txt');
  await store.getTermsAndConditions('new.txt');
  await old;
  expect(store.termsAndConditions).toBe('new');
});
