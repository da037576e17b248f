import { observer } from 'mobx-react-lite';

import { showSuccess } from '@/core/banner';
import { navigationStore } from '@/core/navigation';
import { translate } from '@/core/texts';
import { FormScreen } from '@/ui/pages/FormScreen';

import { CodeForm } from '../CodeForm';
import { authStore } from '../signIn/AuthStore';

/** Takes the code that went to the new phone number; the member then signs in afresh. */
const UpdatePhoneNumberScreenVerification = observer(
  function UpdatePhoneNumberScreenVerification() {
    const verify = async (code: string) => {
      const isStillHere = navigationStore.rememberPlace();
      await authStore.recovery.validatePhoneNumberVerification(code);
      if (isStillHere()) navigationStore.resetTo('login');
      showSuccess(translate('PHONE_UPDATED'));
    };

    return (
      <FormScreen title={translate('PHONE_VERIFICATION_TITLE')}>
        <CodeForm
          title={translate('UPDATE_PHONE_VERIFICATION_MESSAGE')}
          isLoading={authStore.recovery.validatePhonenumberVerificationLoading}
          onSubmit={verify}
        />
      </FormScreen>
    );
  },
);

export default UpdatePhoneNumberScreenVerification;
