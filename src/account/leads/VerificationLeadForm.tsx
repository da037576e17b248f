import { observer } from 'mobx-react-lite';
import { useState } from 'react';

import { LoadingState } from '@/core/enums';
import { answerOf } from '@/core/failure';
import { useRouteParams } from '@/core/hooks';
import { navigationStore } from '@/core/navigation';
import { TABS } from '@/core/tabs';
import { translate } from '@/core/texts';
import { FormScreen } from '@/ui/pages/FormScreen';

import { CodeForm } from '../CodeForm';
import { rememberEntrance } from '../signIn/entrance';
import { leadStore } from './LeadStore';

/** Takes the code that went to the lead's phone, and lets the lead in. */
const VerificationLeadForm = observer(function VerificationLeadForm() {
  const { phone, name } = useRouteParams('VerificationLeadForm');
  const [code, setCode] = useState('');
  const goHome = () => navigationStore.resetToTab(TABS.HOME);

  const submit = async () => {
    const isStillWaiting = rememberEntrance();
    try {
      await leadStore.verifyPhone(phone, name, code);
      if (isStillWaiting()) goHome();
    } catch (failure) {
      // The store has told it. A code that is refused gives way to the next.
      if (answerOf(failure)) setCode('');
    }
  };

  return (
    <FormScreen title={translate('LEAD_VERIFICATION_TITLE')} onBack={goHome}>
      <CodeForm
        title={translate('LEAD_WELCOME_SCREEN')}
        code={code}
        isLoading={leadStore.verifyPhoneState === LoadingState.LOADING}
        onChange={setCode}
        onSubmit={submit}
      />
    </FormScreen>
  );
});

export default VerificationLeadForm;
