import { observer } from 'mobx-react-lite';
import { useState } from 'react';

import { authStore } from '@/account/signIn/AuthStore';
import { useCountry } from '@/core/hooks';
import { translate } from '@/core/texts';
import { createStyles, Heading } from '@/core/theme';
import AuthFooterComponent from '@/ui/AuthFooterComponent';
import CustomerServiceComponent from '@/ui/CustomerServiceComponent';
import { TextField } from '@/ui/fields/TextField';
import { RoadScreen } from '@/ui/pages/RoadScreen';

import { numberOf } from '../membership';
import { canRegisterWith, isMismatch, PASSWORD_RULES } from '../passwordRules';
import { PasswordValid } from '../PasswordValid';
import { PicturePicker } from './PicturePicker';
import { register } from './registration';

const NO_PICTURE = { uri: '', imageData: { fileType: '', fileBase64: '' } };

/** The last step of registration: picture, e-mail, password. */
export default observer(function RegisterScreen() {
  const { country } = useCountry();
  const styles = useStyles();
  const [picture, setPicture] = useState(NO_PICTURE);
  const [email, setEmail] = useState('');
  const [password, setPassword] = useState('');
  const [confirmation, setConfirmation] = useState('');
  const [isHidden, setIsHidden] = useState(true);
  const isLoading = authStore.registration.registrationLoading;
  const canSubmit = canRegisterWith(password, confirmation) && !isLoading;

  const submit = () => {
    if (!canSubmit) return;
    // The store has said what went wrong; the form stays as it is.
    register({ password, email, picture }, country).catch(() => {});
  };

  const passwordField = {
    kind: 'password',
    label: translate('PASSWORD'),
    placeholder: translate('REGISTRATION_PASSWORD_PLACEHOLDER'),
    autoComplete: 'new-password',
    isHidden,
    onHiddenChange: setIsHidden,
    style: styles.field,
  } as const;

  return (
    <RoadScreen
      leaveTo="welcomeScreen"
      username={numberOf(authStore.registration.membershipId, country)}
    >
      <PicturePicker uri={picture.uri} onPick={setPicture} />
      <Heading color="primaryInk" style={styles.name}>
        {translate('WELCOME')} {authStore.registration.name}
      </Heading>
      <TextField
        kind="email"
        label={translate('EMAIL')}
        placeholder={translate('REGISTRATION_EMAIL_PLACEHOLDER')}
        value={email}
        onChangeText={setEmail}
      />
      <TextField {...passwordField} value={password} onChangeText={setPassword} />
      <PasswordValid cases={PASSWORD_RULES} value={password} />
      <TextField
        {...passwordField}
        value={confirmation}
        error={
          isMismatch(password, confirmation) ? translate('VERIFY_PASSWORD_MISMATCH') : undefined
        }
        onChangeText={setConfirmation}
        onSubmitEditing={submit}
      />
      <AuthFooterComponent
        btnText={translate('REGISTER')}
        isDisabled={!canSubmit}
        isLoading={isLoading}
        onPress={submit}
      />
      <CustomerServiceComponent />
    </RoadScreen>
  );
});

const useStyles = createStyles(({ spacing }) => ({
  name: { marginVertical: spacing(2) },
  field: { marginTop: spacing(1.5) },
}));
