import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { Image, View } from 'react-native';

import { memberStore } from '@/account/member/MemberStore';
import { academiesImages } from '@/assets/academies';
import { navigationStore } from '@/core/navigation';
import { translate } from '@/core/texts';
import { Button, createStyles, Heading } from '@/core/theme';
import { FormScreen } from '@/ui/pages/FormScreen';

import { academyStore } from '../AcademyStore';
import { MembershipFields } from './MembershipFields';

/** Finds somebody of the own membership by the sequence number, to add them to the sports family. */
const AddSportFamilyFormScreen = observer(function AddSportFamilyFormScreen() {
  const styles = useStyles();
  const [membershipNumber] = useState(() => memberStore.user?.membershipNumber ?? '');
  const [sequence, setSequence] = useState('');
  const isValid = /^\d+$/.test(sequence);

  const verify = async () => {
    const isInFront = navigationStore.rememberPlace();
    await academyStore.family.verifySportFamilyMember(`${membershipNumber}_${sequence}`);
    if (isInFront()) navigationStore.navigateTo('VerifySportsFamilyScreen');
  };

  return (
    <FormScreen title={translate('ADD_SPORTS_HEADER_TITLE')}>
      <View style={styles.content}>
        <Heading>{translate('SPORTS_ADD_SPORT_FAMILY_FORM_TITLE')}</Heading>
        <Image
          source={academiesImages.addSportFamilyScreen.membershipCard}
          resizeMode="contain"
          style={styles.card}
        />
        <MembershipFields
          membership={membershipNumber}
          sequence={sequence}
          onChangeSequence={setSequence}
          error={sequence && !isValid ? translate('SEQUENCE_NUMBER_RULE') : undefined}
          autoFocus
        />
        <Button
          size="block"
          disabled={!isValid}
          isLoading={academyStore.family.isVerifyingNewMember}
          style={styles.button}
          onPress={verify}
        >
          {translate('SPORTS_ADD_SPORT_FAMILY_FORM_BUTTON')}
        </Button>
      </View>
    </FormScreen>
  );
});

export default AddSportFamilyFormScreen;

const useStyles = createStyles(({ spacing }) => ({
  content: { flexGrow: 1, gap: spacing(3) },
  card: { width: '100%', height: 200 },
  button: { marginTop: 'auto' },
}));
