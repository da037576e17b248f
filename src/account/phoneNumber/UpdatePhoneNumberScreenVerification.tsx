import { observer } from 'mobx-react-lite';
import { useState } from 'react';

import { showSuccess } from '@/core/banner';
import { answerOf } from '@/core/failure';
import { navigationStore } from '@/core/navigation';
import { translate } from '@/core/texts';
import { FormScreen } from '@/ui/pages/FormScreen';

import { CodeForm } from '../CodeForm';
import { authStore } from '../signIn/AuthStore';

/** Takes the code that went to the new phone number; the member then signs in afresh. */
const UpdatePhoneNumberScreenVerification = observer(
  function UpdatePhoneNumberScreenVerification() {
    const [code, setCode] = useState('');

    const verify = async () => {
      const isStillHere = navigationStore.rememberPlace();
      try {
        await authStore.recovery.validatePhoneNumberVerification(code);
        if (isStillHere()) navigationStore.resetTo('login');
        showSuccess(translate('PHONE_UPDATED'));
      } catch (failure) {
        // The store has told it. A code that is refused gives way to the next.
        if (answerOf(failure)) setCode('');
      }
    };

    return (
      <FormScreen title={translate('PHONE_VERIFICATION_TITLE')}>
        <CodeForm
          title={translate('UPDATE_PHONE_VERIFICATION_MESSAGE')}
          code={code}
          isLoading={authStore.recovery.validatePhonenumberVerificationLoading}
          onChange={setCode}
          onSubmit={verify}
        />
      </FormScreen>
    );
  },
);

export default UpdatePhoneNumberScreenVerification;
