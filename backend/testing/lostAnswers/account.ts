import { memberStore } from '@/account/stores/MemberStore';

import { CODE } from '../../people';
import type { Change } from './change';

const newPhoneNumber = '+201000000099';

export const accountChanges: Change[] = [
  {
    route: 'main PUT /users/me/phoneNumber',
    prepare: () => memberStore.verifyPhoneNumber({ newPhoneNumber }),
    press: () => memberStore.updatePhoneNumber({ newPhoneNumber, code: Number(CODE) }),
  },
];
