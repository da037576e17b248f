import { View } from 'react-native';

import { memberStore } from '@/account/member/MemberStore';
import { createStyles, Typography } from '@/core/theme';

import { Picture } from '../Picture';
import { baseUIComponent, type DrawnWidgetProps } from './baseUIComponent';
import { SkeletonBlock, SkeletonPlaceholderWrapper } from './SkeletonPlaceholderWrapper';

function HeaderInfo({ language }: DrawnWidgetProps) {
  const styles = useStyles();
  const { user } = memberStore;
  return (
    <View style={styles.row}>
      {!!user?.profilePicture && <Picture uri={user.profilePicture} style={styles.picture} />}
      <Typography variant="subtitle1" numberOfLines={1} style={styles.name}>
        {user && memberStore.getCurrentUserName(language)}
      </Typography>
    </View>
  );
}

const HeaderInfoSkeleton = () => (
  <SkeletonPlaceholderWrapper>
    <SkeletonBlock style={{ width: '100%', height: 70 }} />
  </SkeletonPlaceholderWrapper>
);

/** The member's picture and first name. */
export const HeaderInfoWidget = baseUIComponent(HeaderInfo, HeaderInfoSkeleton);

const useStyles = createStyles(({ spacing }) => ({
  row: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing(1.5),
    marginHorizontal: spacing(1),
  },
  picture: { overflow: 'hidden', width: 48, height: 48, borderRadius: 24 },
  name: { flexShrink: 1, fontSize: 22, lineHeight: 30, fontWeight: '700' },
}));
