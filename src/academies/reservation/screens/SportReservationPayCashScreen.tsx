import { observer } from 'mobx-react-lite';
import type { ComponentProps } from 'react';
import { TouchableOpacity } from 'react-native';

import { images } from '@/assets/images';
import { useRouteParams } from '@/core/hooks';
import { navigationStore } from '@/core/navigation';
import { translate } from '@/core/texts';
import { createStyles, ExtendedSVG, Typography, useTheme } from '@/core/theme';
import { isRTL } from '@/platform/direction';
import Header from '@/ui/Header';
import { ScreenContainerWithHeader } from '@/ui/ScreenContainerWithHeader';

import { srsStore } from '../../stores/SRSstore';
import { LoadedPart } from '../../LoadedPart';
import { academyReservationStore } from '../stores/AcademyReservationStore';
import { usePageLoad } from '../usePageLoad';

/** The ways in which the academy lets an instalment be paid. */
export default observer(function SportReservationPayCashScreen() {
  const styles = useStyles();
  const { memberId, reservationId, remainingAmount, instalmentId, academyId } = useRouteParams(
    'sportReservationPayCashScreen',
  );
  const { reservations } = srsStore;
  const { state, retry } = usePageLoad({
    needs: [memberId, reservationId, instalmentId],
    load: () => reservations.getSportReservationWithInstallmentsData(memberId, reservationId),
    state: reservations.isLoadingReservationWithInstallments,
  });
  const { academy, reservation = null } = academyReservationStore.reservationDetails ?? {};
  const instalment = { reservationId, instalmentId, remainingAmount };

  return (
    <ScreenContainerWithHeader
      noPadding
      containerStyles={styles.content}
      headerRender={<Header title={translate('PAYMENT_OPTIONS')} />}
    >
      <LoadedPart state={state} retry={retry}>
        {academy?.enableFawryPayments && (
          <Option
            label="PAY_WITH_FAWRY"
            icon={images.shared.srsCreditCard}
            onPress={() =>
              navigationStore.navigateTo('sportReservationPayWithFawry', {
                ...instalment,
                academy,
                reservation,
              })
            }
          />
        )}
        {academy?.enableVelkoraPoints && (
          <Option
            label="PAYMENT_METHODS_PAY_WITH_POINTS"
            icon={images.shared.payWithPointsIcon}
            onPress={() =>
              navigationStore.navigateTo('sportsReservationpayWithPoints', {
                ...instalment,
                academyId,
                reservation,
              })
            }
          />
        )}
        {academy?.enablePayMobPayments && (
          <Option
            label="PAY_WITH_PAYMOB"
            icon={images.shared.srsCreditCard}
            onPress={() =>
              navigationStore.navigateTo('SrsPayWithPaymob', { ...instalment, academyId })
            }
          />
        )}
      </LoadedPart>
    </ScreenContainerWithHeader>
  );
});

interface OptionProps {
  /** The key of its text. */
  label: string;
  icon: ComponentProps<typeof ExtendedSVG>['svgFile'];
  onPress(): void;
}

function Option({ label, icon, onPress }: OptionProps) {
  const styles = useStyles();
  const { palette } = useTheme();
  const color = palette.others.surfaceDisabled;
  return (
    <TouchableOpacity
      accessibilityRole="button"
      activeOpacity={0.7}
      style={styles.option}
      onPress={onPress}
    >
      <ExtendedSVG svgFile={icon} color={color} width={28} height={28} />
      <Typography style={styles.label}>{translate(label)}</Typography>
      <ExtendedSVG
        svgFile={images.shared.srsArrow}
        color={color}
        style={{ transform: [{ rotate: isRTL ? '0deg' : '180deg' }] }}
      />
    </TouchableOpacity>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  content: { gap: spacing(1.5), padding: spacing(2) },
  option: {
    height: 64,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing(2),
    paddingHorizontal: spacing(2),
    borderRadius: spacing(1.5),
    backgroundColor: palette.others.surface,
  },
  label: { flex: 1 },
}));
