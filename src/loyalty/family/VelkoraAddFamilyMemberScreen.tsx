import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { Image, View } from 'react-native';

import { memberStore } from '@/account/member/MemberStore';
import { images } from '@/assets/images';
import { loyaltyImages } from '@/assets/loyalty';
import { useLanguage } from '@/core/hooks';
import { isSameId } from '@/core/ids';
import { navigationStore } from '@/core/navigation';
import { translate } from '@/core/texts';
import { Button, createStyles, ExtendedSVG, Typography, useTheme } from '@/core/theme';
import { CardRow } from '@/ui/CardRow';
import { ListPage } from '@/ui/pages/ListPage';
import { share } from '@/ui/share';

import { useWalletGuard } from '../useWalletGuard';
import type { VelkoraFamilyMember } from '../velkoraTypes';
import { FamilyMemberRow } from './FamilyMemberRow';
import { nameIn, velkoraFamilyStore } from './VelkoraFamilyStore';

/** Whoever isn't in the app yet can't be taken into the wallet. */
const shareWithFamily = () => share(translate('SHARE_APP_WITH_CHILD'));

async function add(members: VelkoraFamilyMember[]): Promise<void> {
  navigationStore.back();
  await velkoraFamilyStore.addVelkoraFamilyMembers(members);
  if (memberStore.isLoggedIn) await velkoraFamilyStore.getNewVelkoraFamilyMembers();
}

/** Takes family members into the wallet, several at once. */
export default observer(function VelkoraAddFamilyMemberScreen() {
  const styles = useStyles();
  const { language } = useLanguage();
  const [chosenIds, setChosenIds] = useState<string[]>([]);
  const { familyMembersWithNoWallet: members } = velkoraFamilyStore;
  useWalletGuard(true);
  const chosen = members.filter(({ membershipId }) => chosenIds.includes(membershipId));

  const turnOver = (id: string) =>
    setChosenIds(ids =>
      ids.includes(id) ? ids.filter(other => !isSameId(other, id)) : [...ids, id],
    );

  return (
    <View style={styles.screen}>
      <ListPage
        title={translate('ADD_FAMILY_MEMBER')}
        rows={members}
        state={velkoraFamilyStore.familyMembersWithNoWalletState}
        load={velkoraFamilyStore.getVelkoraFamilyMembersWithNoWallet}
        keyOf={member => member.membershipId}
        renderRow={member => (
          <Choice
            name={nameIn(language, member)}
            member={member}
            isChosen={chosen.includes(member)}
            onPress={() => turnOver(member.membershipId)}
          />
        )}
        emptyText={<VelkoraAddFamilyEmptyScreen />}
      />
      {members.length > 0 && (
        <View style={styles.panel}>
          {chosen.length > 0 ? (
            <Button
              size="block"
              // Whoever comes back at once may still find those who are being added.
              isLoading={velkoraFamilyStore.isLoadingAddFamilyMembers}
              onPress={() => add(chosen)}
            >
              {translate('ADD_FAMILY_MEMBER')}
            </Button>
          ) : (
            <>
              <SharingWords />
              <Button size="block" variant="outlined" onPress={shareWithFamily}>
                {translate('SHARE_WITH_FAMILY_MEMBERS')}
              </Button>
            </>
          )}
        </View>
      )}
    </View>
  );
});

interface ChoiceProps {
  /** In the reader's language. */
  name: string;
  member: VelkoraFamilyMember;
  isChosen: boolean;
  onPress(): void;
}

function Choice({ name, member, isChosen, onPress }: ChoiceProps) {
  const { palette } = useTheme();
  return (
    <CardRow
      accessibilityRole="checkbox"
      accessibilityLabel={name}
      aria-checked={isChosen}
      onPress={onPress}
    >
      <FamilyMemberRow name={name} phoneNumber={member.phoneNumber} picture={member.profilePicture}>
        <ExtendedSVG
          svgFile={isChosen ? images.shared.selectedItem : images.shared.unselectedIcon}
          color={isChosen ? palette.primary.value : palette.others.onSurfaceMediumEmphasis}
          width={24}
          height={24}
        />
      </FamilyMemberRow>
    </CardRow>
  );
}

/** Everybody shares the wallet already, or isn't on file yet. */
function VelkoraAddFamilyEmptyScreen() {
  const styles = useStyles();
  return (
    <View style={styles.empty}>
      <Image
        source={loyaltyImages.velkoraScreen.emptyMembers}
        resizeMode="contain"
        style={styles.picture}
      />
      <SharingWords />
      <Button size="block" onPress={shareWithFamily}>
        {translate('SHARE_WITH_FAMILY_MEMBERS')}
      </Button>
    </View>
  );
}

const SharingWords = () => (
  <>
    <Typography textAlign="center" style={{ fontWeight: '700' }}>
      {translate('VELKORA_NO_FAMILY_MEMBERS_MAIN')}
    </Typography>
    <Typography variant="body2" textAlign="center" color="onSurfaceMediumEmphasis">
      {translate('VELKORA_NO_FAMILY_MEMBERS_SUB')}
    </Typography>
  </>
);

const useStyles = createStyles(({ palette, spacing }) => ({
  screen: { flex: 1, backgroundColor: palette.others.background },
  panel: {
    gap: spacing(1),
    padding: spacing(2),
    borderTopWidth: 1,
    borderTopColor: palette.others.outline,
    backgroundColor: palette.others.surface,
  },
  empty: { flexGrow: 1, justifyContent: 'center', gap: spacing(2) },
  picture: { width: 200, height: 160, alignSelf: 'center' },
}));
