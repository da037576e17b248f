import { useState } from 'react';
import { Image, TouchableOpacity, View } from 'react-native';

import { eticketingImages } from '@/assets/eticketing';
import { translate } from '@/core/texts';
import { Button, createStyles, Typography } from '@/core/theme';

import { amountIn } from '../amountIn';
import { shortDate } from '../dates';
import { EnterVisitorModal } from '../EnterVisitorModal';
import { Fact } from '../Fact';
import { PhoneBookButton } from '../PhoneBookButton';
import type { Ticket, VisitorContact } from '../types';

interface TicketCardProps {
  ticket: Ticket;
  isPaidByPoints: boolean;
  onShowCode(): void;
  onAssign(visitor: VisitorContact): unknown;
}

/** A ticket with its visitor and code, or with the ways to name a visitor. */
export function TicketCard({ ticket, isPaidByPoints, onShowCode, onAssign }: TicketCardProps) {
  const styles = useStyles();
  const [isTyping, setIsTyping] = useState(false);
  const { visitorName, visitorMobileNumber } = ticket;
  const price = isPaidByPoints
    ? amountIn('ET_UNITS', ticket.numberOfConsumedUnits)
    : amountIn('ET_CURRENCY', ticket.ticketPrice);
  return (
    <View style={styles.card}>
      <View style={styles.row}>
        <View style={styles.who}>
          {visitorName ? (
            <Fact isBold label={translate('ET_NAME')} value={visitorName} />
          ) : (
            <Typography color="errorText">{translate('ET_NOT_ASSIGNED')}</Typography>
          )}
          {!!visitorMobileNumber && (
            <Fact label={translate('ET_PHONE')} value={visitorMobileNumber} />
          )}
        </View>
        {!!visitorName && (
          <TouchableOpacity
            accessibilityRole="button"
            accessibilityLabel={`${translate('ET_SHOW_CODE')} ${visitorName}`}
            style={styles.code}
            onPress={onShowCode}
          >
            <Image source={eticketingImages.eticketing.qrCode} style={styles.picture} />
          </TouchableOpacity>
        )}
      </View>
      <View style={styles.facts}>
        <Fact label={translate('ET_PURCHASED_ON')} value={shortDate(ticket.generationDate)} />
        <Fact label={translate('ET_USED_ON')} value={shortDate(ticket.ticketDate)} />
        {!!price && <Fact label={translate('ET_TICKET_PRICE')} value={price} />}
      </View>
      {!visitorName && (
        <>
          <PhoneBookButton onPick={onAssign} />
          <Button variant="outlined" size="block" onPress={() => setIsTyping(true)}>
            {translate('ET_ENTER_VISITOR_DATA')}
          </Button>
          <EnterVisitorModal
            visible={isTyping}
            hideAddAnotherButton
            closeEnterVistorModal={() => setIsTyping(false)}
            onSaveHandler={visitor => {
              setIsTyping(false);
              return onAssign(visitor);
            }}
          />
        </>
      )}
    </View>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  card: {
    gap: spacing(2),
    padding: spacing(2),
    borderRadius: spacing(2),
    backgroundColor: palette.others.surface,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing(2) },
  who: { flex: 1, gap: spacing(0.5) },
  facts: { gap: spacing(0.5) },
  code: { padding: spacing(1) },
  picture: { width: 56, height: 56, resizeMode: 'contain' },
}));
