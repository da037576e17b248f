import { observer } from 'mobx-react-lite';
import { useRef, useState } from 'react';
import { TouchableOpacity, View } from 'react-native';

import { images } from '@/assets/images';
import { translate } from '@/core/texts';
import { Button, createStyles, ExtendedSVG, Typography, useTheme } from '@/core/theme';
import { CardRow } from '@/ui/CardRow';
import { ListPage } from '@/ui/pages/ListPage';
import { BottomSheetContainer } from '@/ui/sheets/BottomSheetContainer';
import type { Sheet } from '@/ui/sheets/SlidingSheet';

import { EmptyPlace } from '../EmptyPlace';
import { useWalletGuard } from '../useWalletGuard';
import type { VelkoraFamilyMember } from '../velkoraTypes';
import { AddFamilyMemberButton } from './AddFamilyMemberButton';
import { FamilyMemberRow } from './FamilyMemberRow';
import { MainMemberCard } from './MainMemberCard';
import { velkoraFamilyStore } from './VelkoraFamilyStore';

const OPEN = 0;
const CLOSED = 1;

/** Who shares the main member's wallet. */
export default observer(function VelkoraFamilyMembersScreen() {
  const styles = useStyles();
  const { palette } = useTheme();
  const sheet = useRef<Sheet>(null);
  const [selected, setSelected] = useState<VelkoraFamilyMember>();
  const { newFamilyMembers: members } = velkoraFamilyStore;
  useWalletGuard(true);

  const remove = async () => {
    if (!selected) return;
    const isGone = await velkoraFamilyStore.deleteVelkoraFamilyMember(selected.phoneNumber);
    if (isGone) sheet.current?.snapTo(CLOSED);
  };

  return (
    <View style={styles.screen}>
      <ListPage
        title={translate('VELKORA_FAMILY_MEMBERS')}
        introduction={
          <>
            <MainMemberCard canAdd={members.length > 0} />
            {members.length > 0 && (
              <Typography accessibilityRole="header" style={styles.heading}>
                {translate('VELKORA_MEMBERS')}
              </Typography>
            )}
          </>
        }
        rows={members}
        state={velkoraFamilyStore.newFamilyMembersState}
        load={velkoraFamilyStore.getNewVelkoraFamilyMembers}
        keyOf={member => member.membershipId}
        renderRow={member => (
          <CardRow>
            <FamilyMemberRow
              name={member.name}
              phoneNumber={member.phoneNumber}
              picture={member.profilePicture}
            >
              <TouchableOpacity
                accessibilityRole="button"
                accessibilityLabel={translate('VELKORA_DELETE')}
                accessibilityHint={member.name}
                hitSlop={12}
                onPress={() => {
                  setSelected(member);
                  sheet.current?.snapTo(OPEN);
                }}
              >
                <ExtendedSVG
                  svgFile={images.shared.rubbishBinIcon}
                  color={palette.others.error}
                  width={22}
                  height={22}
                />
              </TouchableOpacity>
            </FamilyMemberRow>
          </CardRow>
        )}
        emptyText={<FamilyMembersEmptyScreen />}
      />
      <BottomSheetContainer
        ref={sheet}
        snapPoints={[250, 0]}
        renderContent={() => (
          <BottomSheetContant
            name={selected?.name}
            removeMember={remove}
            close={() => sheet.current?.snapTo(CLOSED)}
          />
        )}
      />
    </View>
  );
});

const FamilyMembersEmptyScreen = () => (
  <View>
    <EmptyPlace
      drawing={images.shared.familyMembersEmptyIcon}
      title="VELKORA_FAMILY_MEMBERS_EMPTY_SCREEN_TITLE"
      note="VELKORA_FAMILY_MEMBERS_EMPTY_SCREEN_SUBTITLE"
    />
    <AddFamilyMemberButton />
  </View>
);

interface BottomSheetContantProps {
  name?: string;
  removeMember(): Promise<void>;
  close(): void;
}

/** Asks before somebody loses the way to the wallet. */
function BottomSheetContant({ name, removeMember, close }: BottomSheetContantProps) {
  const styles = useStyles();
  return (
    <View style={styles.sheet}>
      <View style={styles.handle} />
      <Typography textAlign="center" style={styles.question}>
        {translate('VELKORA_DELETE_MEMBER')}
      </Typography>
      <Typography variant="body2" textAlign="center" color="onSurfaceMediumEmphasis">
        {name}
      </Typography>
      <Button size="block" onPress={removeMember}>
        {translate('VELKORA_DELETE')}
      </Button>
      <Button size="block" variant="outlined" onPress={close}>
        {translate('STAY')}
      </Button>
    </View>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  screen: { flex: 1, backgroundColor: palette.others.background },
  heading: { marginTop: spacing(3), fontWeight: '700' },
  sheet: {
    flex: 1,
    gap: spacing(1.5),
    padding: spacing(2),
    borderTopLeftRadius: spacing(2),
    borderTopRightRadius: spacing(2),
    backgroundColor: palette.others.surface,
  },
  handle: {
    alignSelf: 'center',
    width: 48,
    height: 4,
    borderRadius: 2,
    backgroundColor: palette.others.outlineMain,
  },
  question: { marginTop: spacing(1), fontWeight: '700' },
}));
