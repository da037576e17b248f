import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { Image, View } from 'react-native';

import { isAmount, readAmount } from '@/core/money';
import { translate } from '@/core/texts';
import { Button, createStyles, Spinner } from '@/core/theme';
import { isRTL } from '@/platform/direction';
import { SCREEN_WIDTH } from '@/ui/platformConstants';
import { share } from '@/ui/share';

import { amountIn } from '../amountIn';
import { eTicketingStore } from '../ETicketingStore';
import { Fact } from '../Fact';
import { Panel } from '../Panel';
import type { Ticket } from '../types';

const { opened } = eTicketingStore;

interface TicketQRModalProps {
  /** Whose code shows; the panel is closed without one. */
  ticket: Ticket | undefined;
  /** Its price is that of all tickets of the request. */
  firstTicket: Ticket | undefined;
  isPaidByPoints: boolean;
  /** Has to stay the same function. */
  onClose(): void;
}

/** The code that lets a visitor in, to show or to send. */
export const TicketQRModal = observer(function TicketQRModal({
  ticket,
  firstTicket,
  isPaidByPoints,
  onClose,
}: TicketQRModalProps) {
  const styles = useStyles();
  const { ticketQrCode } = opened;
  const picture = `data:image/png;base64,${ticketQrCode}`;
  const ticketId = ticket?.ticketId;

  useEffect(() => {
    if (ticketId === undefined) return;
    void opened.getTicketQR(ticketId, hasCode => {
      if (!hasCode) onClose();
    });
  }, [ticketId, onClose]);

  const send = async () => {
    if (!ticket || !ticketQrCode) return;
    const { ticketTypeDescriptionAr, ticketTypeDescriptionEn } = ticket;
    await share(isRTL ? ticketTypeDescriptionAr : ticketTypeDescriptionEn, picture);
  };

  const { ticketPrice, numberOfConsumedUnits } = firstTicket ?? {};
  const hasPrice = isAmount(ticketPrice) && readAmount(ticketPrice) !== 0;
  const price =
    hasPrice && !isPaidByPoints
      ? amountIn('ET_CURRENCY', ticketPrice)
      : amountIn('ET_UNITS', numberOfConsumedUnits);

  return (
    <Panel isVisible={!!ticket} onClose={onClose}>
      <View style={styles.box}>
        {ticketQrCode ? (
          <Image
            accessibilityLabel={translate('ET_SHOW_CODE')}
            source={{ uri: picture }}
            style={styles.code}
          />
        ) : (
          <Spinner size="large" />
        )}
      </View>
      <Fact label={translate('ET_SERIAL_NUMBER')} value={ticketId ?? ''} />
      {!!price && <Fact label={translate('ET_TICKET_PRICE')} value={price} />}
      <Button size="block" disabled={!ticketQrCode} onPress={send}>
        {translate('ET_SHARE')}
      </Button>
    </Panel>
  );
});

const CODE_SIZE = SCREEN_WIDTH * 0.6;

const useStyles = createStyles(({ spacing }) => ({
  // A code is read on white, in the dark theme too.
  box: {
    padding: spacing(2),
    minWidth: CODE_SIZE + spacing(4),
    minHeight: CODE_SIZE + spacing(4),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: spacing(2),
    backgroundColor: '#fff',
  },
  code: { width: CODE_SIZE, height: CODE_SIZE },
}));
