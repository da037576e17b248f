import { View } from 'react-native';

import { memberStore } from '@/account/member/MemberStore';
import { images } from '@/assets/images';
import { Analytics, ScreenNames, ScreenViewedEvent } from '@/core/analytics';
import { useHasScreen } from '@/core/hooks';
import { navigationStore } from '@/core/navigation';
import { loyalty } from '@/core/services';
import { translate } from '@/core/texts';
import { Button, ExtendedSVG, Typography, useTheme } from '@/core/theme';
import { formatNumber } from '@/ui/formatNumber';

import { baseUIComponent } from './baseUIComponent';
import { DottedCard } from './DottedCard';
import { SkeletonBlock, SkeletonPlaceholderWrapper } from './SkeletonPlaceholderWrapper';
import { usablePoints } from './usablePoints';

function openAccount(): void {
  navigationStore.openRoute('AccountControl');
  Analytics.LogEventScreenViewed(
    new ScreenViewedEvent(ScreenNames.VELKORA_TRANSACTIONS, { source: ScreenNames.VELKORA_HOME }),
  );
}

function Points() {
  const { palette } = useTheme();
  const hasScreen = useHasScreen();
  const points = usablePoints(loyalty.current?.velkoraUserData, memberStore.user?.accessLevel);
  return (
    <DottedCard>
      <Typography textAlign="center">{translate('AVAILABLE_POINTS')}</Typography>
      <View style={{ flexDirection: 'row', alignItems: 'center', gap: 8 }}>
        <ExtendedSVG svgFile={images.shared.pointStar} color={palette.primary.value} />
        <Typography style={{ fontSize: 32, lineHeight: 40, fontWeight: '700' }}>
          {formatNumber(points)}
        </Typography>
        <Typography>{translate('SINGLE_POINT')}</Typography>
      </View>
      <Typography variant="caption" color="onSurfaceMediumEmphasis" textAlign="center">
        {translate('POINT_WINNER')}
      </Typography>
      {hasScreen('AccountControl') && (
        <Button onPress={openAccount}>{translate('VELKORA_CONTROL_ACCOUNT')}</Button>
      )}
    </DottedCard>
  );
}

export const PointsSkeleton = () => (
  <SkeletonPlaceholderWrapper>
    <SkeletonBlock style={{ width: '100%', height: 160 }} />
  </SkeletonPlaceholderWrapper>
);

/** The balance of the loyalty wallet, with the way to its account. */
export const PointsWidget = baseUIComponent(Points, PointsSkeleton);
