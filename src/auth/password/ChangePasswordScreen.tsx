import { observer } from 'mobx-react-lite';
import { useRef, useState } from 'react';

import { memberStore } from '@/account/member/MemberStore';
import { authStore } from '@/account/signIn/AuthStore';
import { rememberEntrance } from '@/account/signIn/entrance';
import { useCountry, useRouteParams } from '@/core/hooks';
import { translate } from '@/core/texts';
import { Button, createStyles, Typography } from '@/core/theme';
import { GeneralTextInput } from '@/ui/fields/GeneralTextInput';
import { FormScreen } from '@/ui/pages/FormScreen';

import { numberOf } from '../membership';
import { canChangeTo, isMismatch, PASSWORD_RULES } from '../passwordRules';
import { PasswordValid } from '../PasswordValid';
import { changePassword, signInAnew } from './changePassword';

const PLACEHOLDER = '12345678';

/** The member's own password for a new one; in Kenya also the code of a forgotten one. */
export default observer(function ChangePasswordScreen() {
  const { country, setCountry } = useCountry();
  const { membershipId } = useRouteParams('changePassword');
  const [membership] = (membershipId ?? memberStore.membership_id).split('_');
  const styles = useStyles();
  const [oldPassword, setOldPassword] = useState('');
  const [newPassword, setNewPassword] = useState('');
  const [confirmation, setConfirmation] = useState('');
  // The new sign-in belongs to the change, whose own flag has dropped by then.
  const [isBusy, setIsBusy] = useState(false);
  const passwordOnServer = useRef<string>(undefined);
  const canSubmit = oldPassword !== '' && canChangeTo(newPassword, confirmation) && !isBusy;

  const submit = async () => {
    if (!canSubmit) return;
    setIsBusy(true);
    // The store has said what went wrong; the form stays as it is.
    await change().catch(() => {});
    setIsBusy(false);
  };

  const change = async () => {
    const road = { membershipId, country, setCountry };
    const isStillWaiting = rememberEntrance();
    // The old password is no longer one: after a failed sign-in only that is tried again.
    if (newPassword !== passwordOnServer.current) {
      if (!(await changePassword({ oldPassword, newPassword }, road))) return;
      passwordOnServer.current = newPassword;
    }
    await signInAnew(newPassword, road, isStillWaiting);
    setOldPassword('');
    setNewPassword('');
    setConfirmation('');
  };

  const field = { isPassword: true, placeholder: PLACEHOLDER, style: styles.field };
  return (
    <FormScreen
      title={translate('CHANGE_PASSWORD_HEADER')}
      username={numberOf(membership, country)}
    >
      <GeneralTextInput
        {...field}
        label="OLD_PASSWORD"
        value={oldPassword}
        onChange={setOldPassword}
      />
      <Typography accessibilityRole="header" style={styles.subtitle}>
        {translate('ENTER_NEW_PASSWORD')}
      </Typography>
      <GeneralTextInput
        {...field}
        label="NEW_PASSWORD"
        autoComplete="new-password"
        value={newPassword}
        onChange={setNewPassword}
      />
      <PasswordValid cases={PASSWORD_RULES} value={newPassword} />
      <GeneralTextInput
        {...field}
        label="CONFIRM_NEW_PASSWORD"
        autoComplete="new-password"
        value={confirmation}
        error={
          isMismatch(newPassword, confirmation) ? translate('VERIFY_PASSWORD_MISMATCH') : undefined
        }
        onChange={setConfirmation}
        onSubmitEditing={submit}
      />
      <Button
        size="medium"
        style={styles.button}
        disabled={!canSubmit && !isBusy}
        isLoading={isBusy || authStore.changePasswordLoading}
        onPress={submit}
      >
        {translate('CHANGE_PASSWORD')}
      </Button>
    </FormScreen>
  );
});

const useStyles = createStyles(({ spacing }) => ({
  field: { marginTop: spacing(1.5) },
  subtitle: { marginTop: spacing(3), fontSize: 18, lineHeight: 26, fontWeight: '700' },
  button: { marginVertical: spacing(4) },
}));
