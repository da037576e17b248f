import { useCallback, useState, type ReactNode } from 'react';

import { ScreenNames } from '@/core/analytics';
import { translate } from '@/core/texts';
import { MODES, ThemeProvider } from '@/core/theme';
import AuthFooterComponent from '@/ui/AuthFooterComponent';
import { useScreenBackButton } from '@/ui/hooks';
import { FormScreen } from '@/ui/pages/FormScreen';
import { Logo } from '@/ui/pictures/Logo';
import CancelModal from '@/ui/sheets/CancelModal';

import { CustomerServiceLine } from '../CustomerServiceLine';

interface DocumentRoadScreenProps {
  isDisabled: boolean;
  isLoading: boolean;
  onSubmit(): void;
  children: ReactNode;
}

/** A step of the registration by identity document. The road is dark in every theme. */
export function DocumentRoadScreen({ children, onSubmit, ...button }: DocumentRoadScreenProps) {
  const [isCanceling, setIsCanceling] = useState(false);
  useScreenBackButton(
    useCallback(() => {
      setIsCanceling(true);
      return true;
    }, []),
  );

  return (
    <ThemeProvider mode={MODES.DEFAULT}>
      <FormScreen
        onBack={() => setIsCanceling(true)}
        overlay={
          <CancelModal
            modalVisible={isCanceling}
            navigationTarget="welcomeScreen"
            onClose={() => setIsCanceling(false)}
          />
        }
      >
        <Logo />
        {children}
        <AuthFooterComponent btnText={translate('REGISTER')} onPress={onSubmit} {...button}>
          <CustomerServiceLine source={ScreenNames.Regestration_Screen} />
        </AuthFooterComponent>
      </FormScreen>
    </ThemeProvider>
  );
}
