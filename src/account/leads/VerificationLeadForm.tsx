import { observer } from 'mobx-react-lite';

import { LoadingState } from '@/core/enums';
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
  const goHome = () => navigationStore.resetToTab(TABS.HOME);

  const submit = async (code: string) => {
    const isStillWaiting = rememberEntrance();
    await leadStore.verifyPhone(phone, name, code);
    if (isStillWaiting()) goHome();
  };

  return (
    <FormScreen title={translate('LEAD_VERIFICATION_TITLE')} onBack={goHome}>
      <CodeForm
        title={translate('LEAD_WELCOME_SCREEN')}
        isLoading={leadStore.verifyPhoneState === LoadingState.LOADING}
        onSubmit={submit}
      />
    </FormScreen>
  );
});

export default VerificationLeadForm;
