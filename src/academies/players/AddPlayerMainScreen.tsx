import { observer } from 'mobx-react-lite';
import { useEffect, useRef, useState } from 'react';
import { Image, Keyboard, useWindowDimensions, View } from 'react-native';

import { memberStore } from '@/account/member/MemberStore';
import { images } from '@/assets/images';
import { navigationStore } from '@/core/navigation';
import { translate } from '@/core/texts';
import { Button, createStyles, Typography } from '@/core/theme';
import { FormScreen } from '@/ui/pages/FormScreen';
import { BottomSheetWrapper } from '@/ui/sheets/BottomSheetWrapper';
import type { Sheet } from '@/ui/sheets/SlidingSheet';

import { addPlayerStore, PlayerKind } from './AddPlayerStore';
import { BottomSheetContent } from './BottomSheetContent';
import { ErrorBox } from './ErrorBox';
import { LoadingOverlay } from './LoadingOverlay';
import { MemberCardComponent } from './MemberCardComponent';
import { MembershipFields } from './MembershipFields';

/** Adds a player to the sports account, of the own membership or of another. */
const AddPlayerMainScreen = observer(function AddPlayerMainScreen() {
  const styles = useStyles();
  const { height } = useWindowDimensions();
  const sheet = useRef<Sheet>(null);
  const [otherMembership, setOtherMembership] = useState('');
  const [sequence, setSequence] = useState('');
  const { choice, errorMessage, userExist, isLoading } = addPlayerStore;

  const [ownMembership, ownSequence] = (memberStore.user?.membershipId ?? '').split('_');
  const isFamily = choice === PlayerKind.SameMembership;
  const membership = isFamily ? ownMembership : otherMembership;
  const membershipId = `${membership}_${sequence}`;
  const isReady = !!membership.trim() && !!sequence.trim();

  useEffect(() => {
    addPlayerStore.cleanError();
    sheet.current?.snapTo(0);
  }, []);
  useEffect(() => setOtherMembership(''), [choice]);

  /** Runs the step, unless the member has typed their own number. */
  const withPlayer = (step: () => Promise<void>) => {
    Keyboard.dismiss();
    if (!isFamily || sequence !== ownSequence) return step();
    addPlayerStore.updateError(translate('SRS_ADD_PLAYER_CANT_ADD_SELF_ERROR_TEXT'));
  };
  const getPlayerByFileNumber = () => {
    if (isReady) withPlayer(() => addPlayerStore.getMemeber(membershipId));
  };
  const validateAndVerifyMember = () =>
    withPlayer(() =>
      addPlayerStore.validateMember(
        membershipId,
        isFamily ? 'TVKVerifyScreen' : 'AddPlayerOTPScreen',
      ),
    );

  // Whoever was found belongs to the number that was typed before.
  const change = (set: (text: string) => void) => (text: string) => {
    set(text);
    addPlayerStore.cleanError();
  };

  return (
    <View style={styles.screen}>
      <BottomSheetWrapper
        setRef={sheet}
        snapPoints={[height * 0.8, 0]}
        disableGesture
        content={
          <BottomSheetContent bottomSheetRef={sheet} clearSequenceNumber={() => setSequence('')} />
        }
      >
        <FormScreen title={translate('SRS_ADD_PLAYER_TITLE')}>
          <View style={styles.content}>
            <Typography textAlign="center">{translate('SRS_ADD_PLAYER_SEQNO_TEXT')}</Typography>
            <Image
              source={isFamily ? images.addPlayer.cardExample2 : images.IDExample}
              resizeMode="contain"
              style={styles.example}
            />
            <MembershipFields
              membership={membership}
              onChangeMembership={isFamily ? undefined : change(setOtherMembership)}
              sequence={sequence}
              onChangeSequence={change(setSequence)}
              maxLength={3}
              error={/^\d*$/.test(sequence) ? undefined : ''}
              onSubmit={getPlayerByFileNumber}
            />
            {!errorMessage && isFamily && !!userExist.name && (
              <MemberCardComponent name={userExist.name} showTitle />
            )}
            {!!errorMessage && <ErrorBox message={errorMessage} />}
            <View style={styles.buttons}>
              <Button variant="outlined" style={styles.button} onPress={navigationStore.back}>
                {translate('CANCEL')}
              </Button>
              <Button style={styles.button} disabled={!isReady} onPress={validateAndVerifyMember}>
                {translate('SRS_ADD_PLAYER_ADD_BUTTON_TEXT')}
              </Button>
            </View>
            <Button variant="text" onPress={() => sheet.current?.snapTo(0)}>
              {translate('SRS_ADD_PLAYER_CHANGHE_MEMBERSHIP_BUTTON_TEXT')}
            </Button>
          </View>
        </FormScreen>
      </BottomSheetWrapper>
      {isLoading && <LoadingOverlay text={`${translate('LOADING')}...`} />}
    </View>
  );
});

export default AddPlayerMainScreen;

const useStyles = createStyles(({ spacing }) => ({
  screen: { flex: 1 },
  content: { gap: spacing(2) },
  example: { width: '100%', height: 200 },
  buttons: { flexDirection: 'row', gap: spacing(1.5) },
  button: { flex: 1, minWidth: 0 },
}));
