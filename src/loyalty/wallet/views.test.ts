import { emptyVelkoraUser } from '../velkoraTypes';
import { chooseView, View } from './views';

const wallet = {
  hasWallet: true,
  isMainMember: true,
  isEgyptianPhoneNumber: true,
};
const member = {
  isOnline: true,
  isLoggedIn: true,
  accessLevel: 'full',
  isWalletLoaded: true,
  wallet,
};
const limited = { ...member, accessLevel: 'limited' };
const relative = { ...member, wallet: { ...wallet, isMainMember: false, hasWallet: false } };
const fromAbroad = { ...wallet, isEgyptianPhoneNumber: undefined };

test.each<[who: string, situation: typeof member, view: View]>([
  ['a member', member, View.MEMBER],
  [
    'a member before the wallet has loaded',
    { ...member, isWalletLoaded: false, wallet: emptyVelkoraUser as never },
    View.MEMBER,
  ],
  ['a member without internet', { ...member, isOnline: false }, View.OFFLINE],
  ['a visitor', { ...member, isLoggedIn: false }, View.VISITOR],
  ['a visitor without internet', { ...member, isLoggedIn: false, isOnline: false }, View.OFFLINE],
  ['a relative outside the wallet', relative, View.OFFERS_ONLY],
  ['one with limited access', { ...relative, accessLevel: 'limited' }, View.OFFERS_ONLY],
  [
    'a relative in the wallet',
    { ...member, wallet: { ...wallet, isMainMember: false } },
    View.MEMBER,
  ],
  ['a member with limited access', limited, View.LOCKED],
  ['one with a foreign number', { ...limited, wallet: fromAbroad as never }, View.LOCKED],
  ['a foreign number', { ...member, wallet: fromAbroad as never }, View.CHANGE_PHONE],
  [
    'a foreign number without a wallet',
    { ...member, wallet: { ...wallet, isEgyptianPhoneNumber: false, hasWallet: false } },
    View.CHANGE_PHONE,
  ],
  [
    'a main member without a wallet',
    { ...member, wallet: { ...wallet, hasWallet: false } },
    View.NO_WALLET,
  ],
])('the tab of %s', (_who, situation, view) => {
  expect(View[chooseView(situation)]).toBe(View[view]);
});
