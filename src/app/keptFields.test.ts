import fs from 'node:fs';
import path from 'node:path';

import { PersistedRecord } from '@/core/persistence';

const SOURCES = path.join(__dirname, '..');

async function recordsIn(file: string): Promise<PersistedRecord[]> {
  const exported = Object.values((await import(file)) as Record<string, object>);
  // A store may hold its own.
  return [...exported, ...exported.flatMap(store => Object.values(store) as unknown[])].filter(
    value => value instanceof PersistedRecord,
  );
}

// Phones hold them under these names: what is renamed has to be read under its former name too.
test('the next version finds what phones keep', async () => {
  const files = (fs.readdirSync(SOURCES, { recursive: true }) as string[])
    .filter(file => /(?<!\.test)\.tsx?$/.test(file))
    .map(file => path.join(SOURCES, file))
    .filter(file => fs.readFileSync(file, 'utf8').includes('= new PersistedRecord'));
  const records = (await Promise.all(files.map(recordsIn))).flat();
  expect(Object.fromEntries(records.map(({ key, fields }) => [key, fields]))).toEqual({
    UI: [
      'hasSeenKenyaTutorial',
      'isFirstTime',
      'hasSeenRenewalTutorial',
      'isClubsOcupancyTooltipVisible',
      'initialNotification',
      'notificationCount',
      'hasOpenedVelkoraTab',
      'mode',
    ],
    articles: ['featuredArticles'],
    customScreenStore: [
      'offlineMembersScreen',
      'offlineNonMembersScreen',
      'homeMembersScreen',
      'homeNonMembersScreen',
      'velkoraNoPointsScreen',
      'velkoraWithPointsScreen',
      'controlAccountMainMemberScreen',
      'controlAccountNonMainMemberScreen',
      'kenyaHomeMemberScreen',
      'kenyaHomeNonMemberScreen',
      'leadsScreen',
      'fanShopPolicyScreen',
      'fanShopTermsAndConditionsScreen',
      'formerScreens',
    ],
    home: ['StaticText', 'homeObservable'],
    memberStore: ['user'],
    notificationStore: [
      'anonymousUserNotificationsList',
      'anonymuousNotificationsCounterResetTime',
    ],
    settings: ['minimumVersion', 'appKeys', 'fisrtOPenAppDate'],
    surveyStore: ['currentQuestionIndex', 'totalPoints', 'answers'],
    velkora: ['velkoraAbout'],
  });
});
