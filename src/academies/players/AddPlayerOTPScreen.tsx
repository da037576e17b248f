import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { View } from 'react-native';

import { useRouteParams } from '@/core/hooks';
import { navigationStore } from '@/core/navigation';
import { TABS } from '@/core/tabs';
import { translate } from '@/core/texts';
import { Button, createStyles, Heading, Typography } from '@/core/theme';
import { FormScreen } from '@/ui/pages/FormScreen';

import { addPlayerStore } from './AddPlayerStore';
import { ErrorBox } from './ErrorBox';
import { LoadingOverlay } from './LoadingOverlay';
import { CODE_LENGTH, OTPCodeComponent } from './OTPCodeComponent';

/** Takes the code with which a player of another membership agrees to be added. */
const AddPlayerOTPScreen = observer(function AddPlayerOTPScreen() {
  const styles = useStyles();
  const { fileNumber, route, token } = useRouteParams('AddPlayerOTPScreen');
  const [code, setCode] = useState('');
  const { counting, otpTimer, otpErrorMessage, isLoading } = addPlayerStore;

  const resendHandler = async () => {
    await addPlayerStore.resendOTP(fileNumber, route);
    addPlayerStore.startResendTimer();
  };

  return (
    <View style={styles.screen}>
      <FormScreen
        title={translate('SRS_ADD_PLAYER_TITLE')}
        onBack={() => navigationStore.resetToTab(TABS.CLUBS)}
      >
        <View style={styles.content}>
          <Heading>{translate('SRS_ADD_PLAYER_OTB_CHECKING_TEXT')}</Heading>
          <Typography textAlign="center" numberOfLines={2}>
            {translate('SRS_ADD_PLAYER_OTB_BODY_TEXT')}
          </Typography>
          <Typography variant="caption" textAlign="center" color="onSurfaceMediumEmphasis">
            {translate('SRS_ADD_PLAYER_OTB_CHECKING_INPUT_TEXT')}
          </Typography>
          <OTPCodeComponent onChange={setCode} />
          {counting ? (
            <Typography textAlign="center" style={styles.timer}>
              {[
                translate('SRS_ADD_PLAYER_OTB_CHECKING_TIMER_FIRST_PART_TEXT'),
                otpTimer,
                translate('SRS_ADD_PLAYER_OTB_CHECKING_TIMER_SECOND_PART_TEXT'),
              ].join(' ')}
            </Typography>
          ) : (
            <Button variant="text" onPress={resendHandler}>
              <Typography textAlign="center">
                <Typography color="onSurfaceMediumEmphasis">
                  {translate('SRS_ADD_PLAYER_OTB_CHECKING_RESEND_BUTTON_TEXT')}
                </Typography>
                {` ${translate('SRS_PLAYER_OTP_PLACEHOLDER')}`}
              </Typography>
            </Button>
          )}
          {!!otpErrorMessage && <ErrorBox message={otpErrorMessage} />}
          <Button
            size="block"
            disabled={code.length < CODE_LENGTH}
            isLoading={isLoading}
            onPress={() => addPlayerStore.addMember(fileNumber, 'TVKVerifyScreen', token, code)}
          >
            {translate('SRS_ADD_PLAYER_OTB_CHECKING_CHECK_NOW_BUTTON_TEXT')}
          </Button>
        </View>
      </FormScreen>
      {isLoading && (
        <LoadingOverlay text={translate('SRS_ADD_PLAYER_OTB_CHECKING_LOADING_SPINNER_TEXT')} />
      )}
    </View>
  );
});

export default AddPlayerOTPScreen;

const useStyles = createStyles(({ spacing }) => ({
  screen: { flex: 1 },
  content: { gap: spacing(2) },
  timer: { lineHeight: spacing(6) },
}));
