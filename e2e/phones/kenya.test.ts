import { navigationStore } from '@/core/navigation';
import { TABS } from '@/core/tabs';
import { isRenewalDue } from '~backend/areas/payments/renewals';

import { payOnPage, phone, press, see, testInEnglish, type, until } from './app';
import { testRoutes } from './routes';

testRoutes({ member: 'KEN2001_1', country: 'KE' });

testInEnglish('a member renews by M-Pesa', async () => {
  const { club } = phone.backend;
  const member = club.person('KEN2001_1')!;
  expect(isRenewalDue(club, member)).toBe(true);
  navigationStore.openRoute('renewalScreen');
  await press('Renew now');
  await press(/^Pay now/);
  await type('Mobile number', '254700000001');
  await type('The same number again', '254700000001');
  await press('Confirm');
  await press('M-Pesa');
  await payOnPage();
  await until('home', () => navigationStore.currentRoute === 'Home');
  expect(isRenewalDue(club, member)).toBe(false);
});

testInEnglish('a member lets points go, though the answer gets lost', async () => {
  phone.backend.desk.faults.push({ path: '/UpdateRedemptionRequests', answerLost: true });
  navigationStore.resetToTab(TABS.kenyaPointsMain);
  await press('Approve');
  await see(/^Are you sure/);
  await press('Approve');
  await see(/KP-7030/);
  phone.backend.desk.clear();
});
