import { useEffect } from 'react';
import { View } from 'react-native';

import { memberStore } from '@/account/member/MemberStore';
import { images } from '@/assets/images';
import { cardBranch } from '@/core/services';
import { translate } from '@/core/texts';
import { ExtendedSVG, Typography, useTheme } from '@/core/theme';

import { baseUIComponent } from './baseUIComponent';
import { DottedCard } from './DottedCard';
import { PointsSkeleton } from './PointsWidget';

function CardReceival() {
  const { palette } = useTheme();

  const { membership_id: member } = memberStore;

  useEffect(() => {
    if (member) cardBranch.current?.getBranchName(member).catch(() => undefined);
  }, [member]);

  return (
    <DottedCard>
      <Typography textAlign="center">{translate('CARD_RECEIVE_WIDGET_TITLE')}</Typography>
      <View style={{ flexDirection: 'row', alignItems: 'center', gap: 8 }}>
        <ExtendedSVG svgFile={images.shared.pointStar} color={palette.primary.value} />
        <Typography variant="subtitle2Bold" color="primaryInk">
          {cardBranch.current?.cardBranch || translate('CARD_RECEIVE_WIDGET_BRANCH_NAME')}
        </Typography>
      </View>
    </DottedCard>
  );
}

/** Where the member collects the membership card. */
export const CardReceivalWidget = baseUIComponent(CardReceival, PointsSkeleton);
