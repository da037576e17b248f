import { observer } from 'mobx-react-lite';
import { useCallback, useEffect, useRef, useState } from 'react';
import { Keyboard, View } from 'react-native';

import { showError } from '@/core/banner';
import { LoadingState } from '@/core/enums';
import { useLanguage } from '@/core/hooks';
import { navigationStore } from '@/core/navigation';
import { translate } from '@/core/texts';
import { createStyles, Typography } from '@/core/theme';
import { useNewest, useScreenBackButton } from '@/ui/hooks';
import { BackendResourceWrapper } from '@/ui/pages/BackendResourceWrapper';
import Header from '@/ui/pages/Header';
import { LoadFailed } from '@/ui/pages/LoadFailed';
import { ScreenContainerWithHeader } from '@/ui/pages/ScreenContainerWithHeader';
import { BottomSheetWrapper } from '@/ui/sheets/BottomSheetWrapper';
import type { Sheet } from '@/ui/sheets/SlidingSheet';

import { memberStore } from '../member/MemberStore';
import { AvatarWithFallBack } from './AvatarWithFallBack';
import { loadFamily } from './familyNumbers';
import { MemberCard } from './MemberCard';
import { forgetMemberData, memberDataStore, type MemberView } from './MemberDataStore';
import { MemberNumberSheet } from './MemberNumberSheet';

const goHome = () => navigationStore.resetTo('main');
const reload = () => loadFamily().catch(() => {});

/** The head of a family keeps the family's mobile numbers up to date here. */
const MemberDataUpdateScreen = observer(function MemberDataUpdateScreen() {
  const styles = useStyles();
  const [selected, setSelected] = useState<MemberView>();
  const sheet = useRef<Sheet>(null);
  const { user } = memberStore;
  const { familyMembersState } = memberStore.services;
  const { language } = useLanguage();
  const membershipId = user?.membershipId;
  const [openedBy] = useState(membershipId);

  useEffect(() => {
    if (memberStore.user?.isMainMember) {
      forgetMemberData();
      void reload();
    } else if (membershipId || !openedBy) {
      showError(translate('MEMBER_DATA_UPDATE_NO_ACCESSS'));
      goHome();
    }
  }, [membershipId, openedBy]);

  const select = (member: MemberView) => {
    Keyboard.dismiss();
    setSelected(member);
    sheet.current?.snapTo(0);
  };
  const close = useCallback(() => {
    Keyboard.dismiss();
    sheet.current?.snapTo(1);
  }, []);
  // By the time it is saved, another member's number may be open.
  const saved = useNewest((member: MemberView) => {
    if (member === selected) close();
    void reload();
  });
  const isOpen = selected !== undefined;
  useScreenBackButton(
    useCallback(() => {
      if (isOpen) close();
      return isOpen;
    }, [close, isOpen]),
    isOpen,
  );

  return (
    <BottomSheetWrapper
      setRef={sheet}
      snapPoints={[375, 0]}
      disableGesture
      disableCloseOnContainerClick
      hideLine
      onClose={() => setSelected(undefined)}
      content={
        selected && (
          <MemberNumberSheet member={selected} onCancel={close} onSaved={() => saved(selected)} />
        )
      }
    >
      <ScreenContainerWithHeader
        headerRender={
          <Header title={translate('MEMBER_DATA_UPDATE_SCREEN_TITLE')} onPress={goHome} />
        }
      >
        <View style={styles.head}>
          <BackendResourceWrapper
            state={
              familyMembersState === LoadingState.SUCCESS
                ? memberDataStore.getMemberDataState
                : familyMembersState
            }
            errorNode={<LoadFailed onRetry={reload} />}
          >
            <AvatarWithFallBack
              source={user?.profilePicture}
              name={user?.firstName}
              style={styles.avatar}
              nameProps={styles.avatar}
            />
            <Typography textAlign="center" style={styles.name}>
              {user && memberStore.getCurrentUserName(language)}
            </Typography>
            <Typography textAlign="center" color="onSurfaceMediumEmphasis">
              {user?.phoneNumber}
            </Typography>
          </BackendResourceWrapper>
        </View>
        <View style={styles.list}>
          {memberDataStore.members.map(member => (
            <MemberCard key={member.uuid} child={member} onClick={select} />
          ))}
        </View>
      </ScreenContainerWithHeader>
    </BottomSheetWrapper>
  );
});

export default MemberDataUpdateScreen;

const useStyles = createStyles(({ spacing }) => ({
  head: { minHeight: spacing(20), alignItems: 'center', justifyContent: 'center' },
  avatar: { width: 88, height: 88, borderRadius: 44 },
  name: { marginTop: spacing(1), fontSize: 20, lineHeight: 28, fontWeight: '700' },
  list: { gap: spacing(1.5), paddingTop: spacing(1), paddingBottom: spacing(4) },
}));
