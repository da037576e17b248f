import { observer } from 'mobx-react-lite';
import { ScrollView, View } from 'react-native';

import { translate } from '@/core/texts';
import { createStyles, Spinner, Typography, useTheme } from '@/core/theme';
import TouchableOpacityExtended, { EventTypes } from '@/ui/TouchableOpacityExtended';

import { velkoraFamilyStore } from '../family/VelkoraFamilyStore';
import type { VelkoraFamilyMember } from '../velkoraTypes';

/** Who of the family asks to join the member's wallet. */
export const MemberRequestsContainerComponent = observer(
  function MemberRequestsContainerComponent() {
    const styles = useStyles();
    return (
      <View style={styles.container}>
        <Typography accessibilityRole="header" style={styles.heading}>
          {translate('VELKORA_JOIN_REQUESTS')}
        </Typography>
        <ScrollView
          horizontal
          showsHorizontalScrollIndicator={false}
          contentContainerStyle={styles.cards}
        >
          {velkoraFamilyStore.familyMembersWithRequests.map(item => (
            <MemberRequestComponent key={item.membershipId} item={item} />
          ))}
        </ScrollView>
      </View>
    );
  },
);

const MemberRequestComponent = observer(function MemberRequestComponent({
  item,
}: {
  item: VelkoraFamilyMember;
}) {
  const styles = useStyles();
  const { palette } = useTheme();
  const { isLoadingAddFamilyMembers, isLoadingRejectNonMainMemberRequest } = velkoraFamilyStore;
  const isAnswering = isLoadingAddFamilyMembers || isLoadingRejectNonMainMemberRequest;
  const { contrast } = palette.primary;
  const { primaryInk } = palette.others;
  return (
    <View style={styles.card}>
      <Typography variant="subtitle2Bold" numberOfLines={1}>
        {item.name || ' '}
      </Typography>
      <Typography variant="caption" color="onSurfaceMediumEmphasis">
        {translate('VELKORA_MEMBER_REQUESTS')}
      </Typography>
      <View style={styles.buttons}>
        <TouchableOpacityExtended
          accessibilityLabel={translate('VELKORA_APPROVE_REQUEST')}
          disabled={isAnswering}
          styleArr={[styles.button, styles.approve]}
          analyticsEventType={EventTypes.familyAnswered}
          analyticsEventParams={{ response: 'approve' }}
          onPress={() => velkoraFamilyStore.addVelkoraFamilyMembers([item])}
        >
          <Label
            text="VELKORA_APPROVE_REQUEST"
            color={contrast}
            isLoading={isLoadingAddFamilyMembers}
          />
        </TouchableOpacityExtended>
        <TouchableOpacityExtended
          accessibilityLabel={translate('VELKORA_DECLINE_REQUEST')}
          disabled={isAnswering}
          styleArr={[styles.button, styles.decline]}
          analyticsEventType={EventTypes.familyAnswered}
          analyticsEventParams={{ response: 'decline' }}
          onPress={() => velkoraFamilyStore.rejectNonMainMemberRequest(item.membershipId)}
        >
          <Label
            text="VELKORA_DECLINE_REQUEST"
            color={primaryInk}
            isLoading={isLoadingRejectNonMainMemberRequest}
          />
        </TouchableOpacityExtended>
      </View>
    </View>
  );
});

interface LabelProps {
  text: string;
  color: string;
  isLoading: boolean;
}

const Label = ({ text, color, isLoading }: LabelProps) =>
  isLoading ? (
    <Spinner size="small" color={color} />
  ) : (
    <Typography variant="textSemiBold" style={{ color }}>
      {translate(text)}
    </Typography>
  );

const useStyles = createStyles(({ palette, spacing }) => ({
  container: { gap: spacing(1), paddingBottom: spacing(1) },
  heading: { paddingHorizontal: spacing(2), fontWeight: '700' },
  // In line with the widgets below.
  cards: { gap: spacing(1.5), paddingHorizontal: spacing(1) },
  card: {
    width: 280,
    gap: spacing(0.5),
    padding: spacing(2),
    borderRadius: spacing(2),
    backgroundColor: palette.others.surface,
  },
  buttons: { flexDirection: 'row', gap: spacing(1.5), marginTop: spacing(1.5) },
  button: {
    flex: 1,
    height: 44,
    borderRadius: 22,
    borderWidth: 1,
    borderColor: palette.primary.value,
    alignItems: 'center',
    justifyContent: 'center',
  },
  approve: { backgroundColor: palette.primary.value },
  decline: {},
}));
