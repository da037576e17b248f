import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { View } from 'react-native';

import { NotificationBannerTypes, notificationBannerStore } from '@/core/banner';
import { LoadingState } from '@/core/enums';
import { showFailure } from '@/core/failure';
import { useLanguage } from '@/core/hooks';
import { navigationStore } from '@/core/navigation';
import { translate } from '@/core/texts';
import { Button, createStyles, Heading, Spinner, Typography } from '@/core/theme';
import { pickPicture } from '@/platform/pictures';
import { GeneralTextInput } from '@/ui/fields/GeneralTextInput';
import { FormScreen } from '@/ui/pages/FormScreen';
import { LoadFailed } from '@/ui/pages/LoadFailed';

import { memberStore } from '../member/MemberStore';
import { EmailField } from './EmailField';
import { ProfilePicture } from './ProfilePicture';

const CHANGE_NUMBER = {
  text: 'PROFILE_CHANGE_BUTTON',
  onPress: () => navigationStore.navigateTo('validateNumber'),
};

const loadRecord = () => memberStore.getCurrentUser().catch(() => {});

/** The member's own data, and the way to change it; leads get here too, and have neither. */
const ProfileScreen = observer(function ProfileScreen() {
  const styles = useStyles();
  const { language } = useLanguage();
  const [pickedUri, setPickedUri] = useState('');
  const [isSavingPicture, setIsSavingPicture] = useState(false);
  // What is typed stands until the record brings another address.
  const [typed, setTyped] = useState({ instead: '', text: '' });
  // The activation e-mail for the address on file didn't go out.
  const [hasNoMail, setHasNoMail] = useState(false);
  const {
    email = '',
    isEmailVerified,
    phoneNumber,
    membershipId,
    profilePicture,
  } = memberStore.user ?? {};
  const typedEmail = typed.instead === email ? typed.text : email;

  useEffect(() => void loadRecord(), []);

  const changePicture = async () => {
    setIsSavingPicture(true);
    try {
      const picture = await pickPicture().catch(showFailure);
      if (!picture) return;
      const { uri, ...imageData } = picture;
      setPickedUri(uri);
      await memberStore.updateCurrentUser({ profilePicture: uri }, { uri, imageData });
    } catch {
      setPickedUri('');
    } finally {
      setIsSavingPicture(false);
    }
  };

  const saveEmail = async () => {
    if (!typedEmail) return;
    const answer = await memberStore.updateCurrentUser({ email: typedEmail });
    if (!answer) return; // Nobody is signed in as a member.
    notificationBannerStore.push({
      type: NotificationBannerTypes.SUCCESS,
      title: translate('DATA_SAVED_SUCCESSFULLY'),
      text: answer.message,
    });
    await sendActivation();
  };
  const sendActivation = () =>
    memberStore.services.verifyEmail().then(
      () => setHasNoMail(false),
      () => setHasNoMail(true),
    );

  if (isSavingPicture || memberStore.newIsLoadingDate === LoadingState.LOADING) {
    return (
      <View style={styles.waiting}>
        <Spinner />
      </View>
    );
  }
  const title = translate('PROFILE_HEADER_TITLE');
  // A sign-in on a bad line may not have brought the record.
  if (memberStore.isLoggedIn && !membershipId) {
    return (
      <FormScreen title={title}>
        <LoadFailed onRetry={loadRecord} />
      </FormScreen>
    );
  }
  return (
    <FormScreen title={title}>
      <ProfilePicture uri={pickedUri || profilePicture} onPress={changePicture} />
      <Heading style={styles.name}>{memberStore.getCurrentUserName(language)}</Heading>
      <Typography textAlign="center" color="onSurfaceMediumEmphasis" style={styles.membershipId}>
        {membershipId}
      </Typography>
      <View style={styles.fields}>
        <GeneralTextInput
          label="NUMBER"
          autoComplete="tel"
          value={phoneNumber ?? ''}
          disabled
          actions={memberStore.isLoggedIn ? [CHANGE_NUMBER] : []}
        />
        <EmailField
          value={typedEmail}
          isChanged={typedEmail !== email}
          isSaving={memberStore.isLoadingUpdateUserData}
          isVerified={isEmailVerified}
          hasMail={!hasNoMail}
          onResend={memberStore.services.emailVerificationBtnDisplay ? sendActivation : undefined}
          onChange={text => setTyped({ instead: email, text })}
          onSave={() => saveEmail().catch(() => {})}
        />
      </View>
      {memberStore.isLoggedIn && (
        <Button
          size="block"
          variant="outlined"
          style={styles.password}
          onPress={() => navigationStore.navigateTo('changePassword')}
        >
          {translate('CHANGE_PASSWORD')}
        </Button>
      )}
    </FormScreen>
  );
});

export default ProfileScreen;

const useStyles = createStyles(({ palette, spacing }) => ({
  waiting: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: palette.others.background,
  },
  name: { marginTop: spacing(2) },
  membershipId: { marginTop: spacing(0.5), writingDirection: 'ltr' },
  fields: { gap: spacing(2), marginTop: spacing(4) },
  password: { marginTop: spacing(4), marginBottom: spacing(4) },
}));
