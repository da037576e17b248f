import { observer } from 'mobx-react-lite';
import { useRef, useState } from 'react';
import { Keyboard, type TextInput } from 'react-native';

import { authStore } from '@/account/signIn/AuthStore';
import { ScreenNames } from '@/core/analytics';
import { EGYPT_AND_GULF } from '@/core/area';
import { useCountry, useRouteParams } from '@/core/hooks';
import { navigationStore } from '@/core/navigation';
import { translate } from '@/core/texts';
import { createStyles, Typography } from '@/core/theme';
import AuthFooterComponent from '@/ui/AuthFooterComponent';
import CountrySpecific from '@/ui/CountrySpecific';
import CustomerServiceComponent from '@/ui/CustomerServiceComponent';
import { TextField } from '@/ui/fields/TextField';
import { RoadScreen } from '@/ui/pages/RoadScreen';
import TouchableOpacityExtended, { EventTypes } from '@/ui/TouchableOpacityExtended';

import { canLogIn } from '../membership';
import { MembershipFields, useMembershipNumbers } from '../MembershipFields';
import { signIn } from './signIn';

export default observer(function LoginScreen() {
  const { country } = useCountry();
  const linkParams = useRouteParams('login');
  const styles = useStyles();
  const numbers = useMembershipNumbers();
  const [password, setPassword] = useState('');
  const [hasBegun, setHasBegun] = useState(false);
  const [isBusy, setIsBusy] = useState(false);
  const passwordBox = useRef<TextInput>(null);

  const form = { ...numbers, password };
  const canSubmit = canLogIn(form) && !isBusy && !authStore.loginLoading;

  const submit = async () => {
    if (!canSubmit) return;
    Keyboard.dismiss();
    setIsBusy(true);
    // The store has said what went wrong; the form stays as it is.
    await signIn(form, country, linkParams).catch(() => {});
    setIsBusy(false);
  };

  return (
    <RoadScreen title={translate('LOGIN')} leaveTo="welcomeScreen" tapsCloseKeyboard>
      <MembershipFields
        numbers={numbers}
        membershipPlaceholder="LOGIN_MEMBERSHIP_PLACEHOLDER"
        sequencePlaceholder="LOGIN_SEQUENCE_PLACEHOLDER"
        isMarked={!hasBegun}
        onFocus={() => setHasBegun(true)}
        onSubmit={() => passwordBox.current?.focus()}
      />
      <TextField
        ref={passwordBox}
        kind="password"
        label={translate('PASSWORD')}
        placeholder={translate('LOGIN_PASSWORD_PLACEHOLDER')}
        value={password}
        returnKeyType="next"
        style={styles.password}
        onFocus={() => setHasBegun(true)}
        onChangeText={setPassword}
        onSubmitEditing={submit}
      />
      <TouchableOpacityExtended
        accessibilityRole="link"
        styleArr={styles.forgotten}
        onPress={() => navigationStore.navigateTo('forgotpassword')}
        analyticsEventType={EventTypes.ProcessInitiation}
        ProcessEventTitle="forgot_password"
        analyticsEventParams={{ source: ScreenNames.Login_Screen }}
      >
        <Typography variant="body2" color="primaryInk">
          {translate('DO_YOU_FORGET_PASSWORD')}
        </Typography>
      </TouchableOpacityExtended>
      <AuthFooterComponent
        btnText={translate('LOGIN')}
        isDisabled={!canSubmit}
        isLoading={isBusy}
        onPress={submit}
      />
      <CountrySpecific availableCountry={EGYPT_AND_GULF}>
        <CustomerServiceComponent />
      </CountrySpecific>
    </RoadScreen>
  );
});

const useStyles = createStyles(({ spacing }) => ({
  password: { marginTop: spacing(1) },
  forgotten: { alignSelf: 'flex-start', paddingVertical: spacing(2) },
}));
