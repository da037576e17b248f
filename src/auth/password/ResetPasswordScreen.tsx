import { observer } from 'mobx-react-lite';
import { useRef, useState } from 'react';
import type { TextInput } from 'react-native';

import { authStore } from '@/account/signIn/AuthStore';
import { rememberEntrance } from '@/account/signIn/entrance';
import { NotificationBannerTypes, notificationBannerStore } from '@/core/banner';
import { useCountry } from '@/core/hooks';
import { navigationStore } from '@/core/navigation';
import { translate } from '@/core/texts';
import { createStyles, Heading } from '@/core/theme';
import AuthFooterComponent from '@/ui/AuthFooterComponent';
import { TextField } from '@/ui/fields/TextField';
import { RoadScreen } from '@/ui/pages/RoadScreen';
import { Logo } from '@/ui/pictures/Logo';

import { numberOf } from '../membership';
import { canResetTo, isConfirmed, PASSWORD_RULES } from '../passwordRules';
import { PasswordValid } from '../PasswordValid';
import { enterCountry } from './changePassword';

/** A new password in place of the forgotten one. */
export default observer(function ResetPasswordScreen() {
  const { country, setCountry } = useCountry();
  const styles = useStyles();
  const [password, setPassword] = useState('');
  const [confirmation, setConfirmation] = useState('');
  const [isHidden, setIsHidden] = useState(true);
  const confirmationBox = useRef<TextInput>(null);
  const passwordOnServer = useRef<string>(undefined);
  const { membershipId, sequenceNumber, resetPasswordLoading } = authStore.recovery;
  const isLoading = resetPasswordLoading || authStore.loginLoading;
  const canSubmit = canResetTo(password, confirmation) && !isLoading;

  const reset = async () => {
    const isStillWaiting = rememberEntrance();
    // The code is used up once the password is set: after a failed sign-in only that is tried again.
    if (password !== passwordOnServer.current) {
      await authStore.recovery.resetPassword({ newPassword: password });
      passwordOnServer.current = password;
      notificationBannerStore.push({
        type: NotificationBannerTypes.SUCCESS,
        title: translate('CHANGE_PASS_SUCCESS_MESSAGE_TITLE'),
        text: translate('CHANGE_PASS_SUCCESS_MESSAGE'),
      });
    }
    await authStore.login({ membershipId: `${membershipId}_${sequenceNumber}`, password });
    await enterCountry({ country, setCountry }, () => {
      if (isStillWaiting()) navigationStore.resetTo('main');
    });
  };

  const submit = () => {
    // The store has said what went wrong; the form stays as it is.
    if (canSubmit) reset().catch(() => {});
  };

  const field = {
    kind: 'password',
    placeholder: translate('LOGIN_PASSWORD_PLACEHOLDER'),
    autoComplete: 'new-password',
    isHidden,
    onHiddenChange: setIsHidden,
    style: styles.field,
  } as const;

  return (
    <RoadScreen leaveTo="forgotpassword" username={numberOf(membershipId, country)}>
      <Logo />
      <Heading textAlign="start" style={styles.title}>
        {translate('CHANGE_PASSWORD')}
      </Heading>
      <TextField
        {...field}
        label={translate('PASSWORD')}
        value={password}
        autoFocus
        returnKeyType="next"
        submitBehavior="submit"
        onChangeText={setPassword}
        onSubmitEditing={() => confirmationBox.current?.focus()}
      />
      <PasswordValid cases={PASSWORD_RULES} value={password} />
      <TextField
        {...field}
        ref={confirmationBox}
        label={translate('RE_PASSWORD')}
        value={confirmation}
        onChangeText={setConfirmation}
        onSubmitEditing={submit}
      />
      <PasswordValid
        cases={[{ text: 'PASSWORDS_MATCHING', isMatch: text => isConfirmed(password, text) }]}
        value={confirmation}
      />
      <AuthFooterComponent
        btnText={translate('CHANGE_PASSWORD')}
        isDisabled={!canSubmit}
        isLoading={isLoading}
        onPress={submit}
      />
    </RoadScreen>
  );
});

const useStyles = createStyles(({ spacing }) => ({
  title: { marginBottom: spacing(1) },
  field: { marginTop: spacing(1.5) },
}));
