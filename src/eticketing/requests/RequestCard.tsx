import { View } from 'react-native';

import { eticketingImages } from '@/assets/eticketing';
import { images } from '@/assets/images';
import { isSameId } from '@/core/ids';
import { navigationStore } from '@/core/navigation';
import { translate } from '@/core/texts';
import { createStyles, ExtendedSVG, Typography, useTheme } from '@/core/theme';
import { alert } from '@/platform/alert';
import { isRTL } from '@/platform/direction';
import TouchableOpacityExtended from '@/ui/TouchableOpacityExtended';

import { isDayOver, readDate, shortDate } from '../dates';
import { eTicketingStore } from '../ETicketingStore';
import { Fact } from '../Fact';
import { RequestStatus, type TicketRequest } from '../types';
import { isSettled, ticketsIn } from './requests';

const { opened, requests } = eTicketingStore;

/** The visitors of an open request can be changed; of others the tickets show. */
async function open(request: TicketRequest): Promise<void> {
  if (!isSameId(request.statusId, RequestStatus.OPEN)) {
    const params = { reservationId: request.id, item: request };
    navigationStore.resetTo('ETicketingReservationDetailsScreen', params);
    return;
  }
  const isStillHere = navigationStore.rememberPlace();
  const isLoaded = await opened.getReservationDetails(request.id);
  if (!isLoaded || !isStillHere()) return;
  const params = { fromEdit: true, item: request, itemData: request };
  navigationStore.resetTo('ETicketingDailyTicketsScreen', params);
}

const cancel = ({ id }: TicketRequest) =>
  alert(translate('ET_CANCEL_REQUEST'), translate('ET_CANCEL_REQUEST_CONFIRMATION'), [
    { text: translate('CANCEL'), style: 'cancel' },
    {
      text: translate('CONFIRM'),
      style: 'destructive',
      onPress: () => void requests.cancelReservationRequest(id),
    },
  ]);

const pay = (request: TicketRequest) =>
  navigationStore.resetTo('ETicketingDailyTicketsScreen', { partialReservation: request });

interface RequestCardProps {
  request: TicketRequest;
  /** Whether it can be paid and cancelled from here, as long as that is possible. */
  isChangeable: boolean;
}

export function RequestCard({ request, isChangeable }: RequestCardProps) {
  const styles = useStyles();
  const canChange = isChangeable && !isSettled(request);
  return (
    <View style={styles.card}>
      <TouchableOpacityExtended styleArr={styles.facts} onPress={() => open(request)}>
        <Fact label={translate('ET_PURCHASED_ON')} value={shortDate(request.creationDate)} />
        <Fact label={translate('ET_USED_ON')} value={shortDate(request.ticketDate)} />
        <Fact label={translate('ET_NUMBER_TICKETS')} value={ticketsIn(request)} />
      </TouchableOpacityExtended>
      <View style={styles.row}>
        <Typography style={styles.status}>
          {isRTL ? request.statusArabic : request.statusEnglish}
        </Typography>
        <IconButton
          icon={images.sideMenu.updateDataSVG}
          label="ET_OPEN_REQUEST"
          onPress={() => open(request)}
        />
        {canChange && (
          <IconButton
            icon={images.checkout.deleteItem}
            label="ET_CANCEL_REQUEST"
            onPress={() => cancel(request)}
          />
        )}
        {canChange && !isDayOver(readDate(request.ticketDate)) && (
          <IconButton
            icon={eticketingImages.eticketing.pay}
            label="ET_PAY_REQUEST"
            onPress={() => pay(request)}
          />
        )}
      </View>
    </View>
  );
}

interface IconButtonProps {
  icon: typeof images.checkout.deleteItem;
  label: string;
  onPress(): unknown;
}

function IconButton({ icon, label, onPress }: IconButtonProps) {
  const styles = useStyles();
  const { palette } = useTheme();
  return (
    <TouchableOpacityExtended
      accessibilityLabel={translate(label)}
      styleArr={styles.icon}
      onPress={onPress}
    >
      <ExtendedSVG svgFile={icon} color={palette.others.primaryInk} width={22} height={22} />
    </TouchableOpacityExtended>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  card: {
    gap: spacing(1),
    padding: spacing(2),
    borderRadius: spacing(2),
    backgroundColor: palette.others.surface,
  },
  facts: { gap: spacing(1) },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing(1) },
  status: { flex: 1, fontWeight: '700' },
  icon: {
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: palette.others.outlineMain,
    borderRadius: spacing(1),
  },
}));
