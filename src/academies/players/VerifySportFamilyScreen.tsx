import { observer } from 'mobx-react-lite';
import { useEffect, useRef } from 'react';
import { Image, View } from 'react-native';

import { academiesImages } from '@/assets/academies';
import { showFailure } from '@/core/failure';
import { isSameId } from '@/core/ids';
import { navigationStore } from '@/core/navigation';
import { inLanguage, translate } from '@/core/texts';
import { Button, createStyles, Heading, Typography } from '@/core/theme';
import { FormScreen } from '@/ui/pages/FormScreen';
import ImageWithFallBack from '@/ui/pictures/ImageWithFallBack';

import { academyStore } from '../AcademyStore';
import { ShareApp } from './ShareApp';
import type { SportsFamilyMember } from './SportsFamilyStore';

const NO_ACCOUNT = -1;

/** Shows who was found, and adds them to the sports family. */
const VerifySportFamilyScreen = observer(function VerifySportFamilyScreen() {
  const styles = useStyles();
  const { newSportsFamilyyMember: person, isAddingNewMember } = academyStore.family;
  const added = useRef<string>(undefined);

  useEffect(() => {
    if (!person) navigationStore.replace('AddSportFamilyScreen');
  }, [person]);
  if (!person) return null;

  const addFamilyMember = async () => {
    const isInFront = navigationStore.rememberPlace();
    const membershipId = String(person.membershipId);
    // After a failed reload the person has been added already.
    if (!isSameId(added.current, membershipId)) {
      await academyStore.family.addSportFamilyMember(membershipId);
      added.current = membershipId;
    }
    await academyStore.family.getSportsFamilyMembers(membershipId).catch(failure => {
      showFailure(failure);
      throw failure;
    });
    if (isInFront()) navigationStore.replace('AddSportScreen');
  };

  return (
    <FormScreen>
      <View style={styles.content}>
        <Heading>{translate('SPORTS_ADD_SPORT_FAMILY_MEMBER_VERIFICATION_TITLE')}</Heading>
        <Typography textAlign="center" color="onSurfaceMediumEmphasis">
          {translate('SPORTS_ADD_SPORT_FAMILY_MEMBER_VERIFICATION_SUBTITLE')}
        </Typography>
        <PersonCard {...person} />
        {isSameId(person.memberUserId, NO_ACCOUNT) && <ShareApp />}
        <Button
          size="block"
          isLoading={isAddingNewMember}
          style={styles.button}
          onPress={addFamilyMember}
        >
          {translate('SPORTS_ADD_SPORT_FAMILY_FORM_BUTTON')}
        </Button>
      </View>
    </FormScreen>
  );
});

export default VerifySportFamilyScreen;

function PersonCard({ nameAr, nameEn, imageURL, memberUserId }: SportsFamilyMember) {
  const styles = useStyles();
  return (
    <View style={styles.card}>
      <ImageWithFallBack
        source={{ uri: imageURL }}
        fallBackUrl={academiesImages.userPicture}
        style={styles.picture}
      />
      <View style={styles.about}>
        <Typography variant="subtitle1" color="primaryInk" numberOfLines={1}>
          {inLanguage(nameEn, nameAr)}
        </Typography>
        <View style={styles.account}>
          <Image
            source={academiesImages.addSportFamilyScreen.mobileIcon}
            resizeMode="contain"
            style={styles.icon}
          />
          <Typography variant="caption" color="onSurfaceMediumEmphasis" style={styles.words}>
            {translate(
              isSameId(memberUserId, NO_ACCOUNT)
                ? 'SPORTS_ADD_SPORT_FAMILY_MEMBER_ISNONMEMBER'
                : 'SPORTS_ADD_SPORT_FAMILY_MEMBER_ISMEMBER',
            )}
          </Typography>
        </View>
      </View>
    </View>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  content: { flexGrow: 1, gap: spacing(2) },
  card: {
    height: 88,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing(2),
    paddingHorizontal: spacing(2),
    borderRadius: spacing(1.5),
    backgroundColor: palette.others.surface,
  },
  picture: { width: 60, height: 60, borderRadius: 30 },
  about: { flex: 1, gap: spacing(0.5) },
  account: { flexDirection: 'row', alignItems: 'center', gap: spacing(1) },
  icon: { width: 16, height: 16 },
  words: { flex: 1 },
  button: { marginTop: 'auto' },
}));
