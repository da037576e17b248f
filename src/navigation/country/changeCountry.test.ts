import { leadStore } from '@/account/leads/LeadStore';
import { memberStore } from '@/account/member/MemberStore';
import { Countries } from '@/core/enums';
import { recordedCalls } from '@/platform/twin';

import { leaveCountry } from './changeCountry';

const { EGYPT, KENYA, MAURITIUS } = Countries;

/** The push topics joined since `from`, of all the calls to the push service. */
const joined = (from: number) =>
  recordedCalls('push')
    .slice(from)
    .filter(({ call }) => call === 'subscribe')
    .map(({ args }) => args[0]);

test.each([
  [EGYPT, undefined, []],
  [KENYA, undefined, ['nonmembers', 'kenya']],
  [EGYPT, KENYA, ['all', 'nonmembers', 'KE']],
  [MAURITIUS, MAURITIUS, ['all', 'nonmembers', 'MU']],
])('choosing %s after %s joins %j', async (picked, held, topics) => {
  const calls = recordedCalls('push').length;
  await leaveCountry(picked, held);
  expect(joined(calls)).toEqual(topics);
});

test('a member is signed out, a lead stays', async () => {
  leadStore.accessToken = 'token';
  await leaveCountry(EGYPT, KENYA);
  expect(leadStore.accessToken).toBe('token');
  memberStore.isLoggedIn = true;
  await leaveCountry(EGYPT, KENYA);
  expect(memberStore.isLoggedIn).toBe(false);
});
