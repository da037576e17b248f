import { View } from 'react-native';

import { memberStore } from '@/account/member/MemberStore';
import { images } from '@/assets/images';
import { loyalty } from '@/core/services';
import { translate } from '@/core/texts';
import { createStyles, ExtendedSVG, Typography, useTheme } from '@/core/theme';
import { formatNumber } from '@/ui/formatNumber';
import ImageWithFallBack from '@/ui/pictures/ImageWithFallBack';

import { baseUIComponent, type DrawnWidgetProps } from './baseUIComponent';
import { SHADOW } from './look';
import { SkeletonBlock, SkeletonPlaceholderWrapper } from './SkeletonPlaceholderWrapper';

function AccountControl({ defaultPaddings, language }: DrawnWidgetProps) {
  const styles = useStyles();
  const { palette } = useTheme();
  const { user } = memberStore;
  const {
    isMainMember = true,
    pointsBalance = 0,
    spentPoints = 0,
    cashBalance = 0,
    profilePicture = '',
  } = loyalty.current?.velkoraUserData ?? {};
  return (
    <View style={[styles.card, defaultPaddings]}>
      <ImageWithFallBack
        source={{ uri: profilePicture }}
        fallBackUrl={images.placeHolder}
        style={styles.picture}
      />
      <Typography variant="subtitle1" textAlign="center" numberOfLines={1}>
        {user && memberStore.getCurrentUserName(language)}
      </Typography>
      <View style={styles.row}>
        <ExtendedSVG svgFile={images.shared.mainMemberIcon} color={palette.primary.value} />
        <Typography variant="caption">
          {translate(
            isMainMember
              ? 'VELKORA_ACCOUNT_CONTROL_MAIN_MEMBER_LABEL'
              : 'VELKORA_ACCOUNT_CONTROL_NON_MAIN_LABEL',
          )}
        </Typography>
      </View>
      <View style={styles.points}>
        <Typography variant="body2">{translate('AVAILABLE_POINTS')}</Typography>
        <View style={styles.row}>
          <ExtendedSVG svgFile={images.shared.pointStar} color={palette.primary.value} />
          <Typography style={styles.figure}>{formatNumber(pointsBalance)}</Typography>
          <Typography variant="body2">{translate('SINGLE_POINT')}</Typography>
        </View>
      </View>
      <View style={styles.bottom}>
        <Figure
          label={translate('WORTH_IN_POUND')}
          text={`${formatNumber(cashBalance)} ${translate('VELKORA_ACCOUNT_CONTROL_EGP')}`}
        />
        <View style={styles.line} />
        <Figure
          label={translate('POINTS_USED')}
          text={`${formatNumber(spentPoints)} ${translate('SINGLE_POINT')}`}
        />
      </View>
    </View>
  );
}

function Figure({ label, text }: { label: string; text: string }) {
  const styles = useStyles();
  return (
    <View style={styles.cell}>
      <Typography variant="caption" color="onSurfaceMediumEmphasis" textAlign="center">
        {label}
      </Typography>
      <Typography variant="subtitle2Bold" textAlign="center">
        {text}
      </Typography>
    </View>
  );
}

const AccountControlSkeleton = () => (
  <SkeletonPlaceholderWrapper>
    <SkeletonBlock style={{ width: '100%', height: 350 }} />
  </SkeletonPlaceholderWrapper>
);

/** The member's wallet in full. */
export const AccountControlWidget = baseUIComponent(AccountControl, AccountControlSkeleton);

const useStyles = createStyles(({ palette, spacing }) => ({
  card: {
    ...SHADOW,
    flex: 1,
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: spacing(2),
    borderRadius: 16,
    backgroundColor: palette.others.surface,
  },
  picture: { width: 80, height: 80, borderRadius: 40 },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing(1) },
  points: {
    alignSelf: 'stretch',
    alignItems: 'center',
    padding: spacing(1.5),
    borderRadius: 8,
    backgroundColor: palette.others.surfaceLowerEmphasis,
  },
  figure: { fontSize: 28, lineHeight: 36, fontWeight: '700' },
  bottom: { flexDirection: 'row', alignSelf: 'stretch' },
  cell: { flex: 1, gap: spacing(0.5) },
  line: { width: 1, backgroundColor: palette.others.outlineMain },
}));
