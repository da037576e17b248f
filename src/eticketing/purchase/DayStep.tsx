import { addDays } from 'date-fns/addDays';
import { observer } from 'mobx-react-lite';
import { View } from 'react-native';

import { translate } from '@/core/texts';
import { Button, createStyles, Typography } from '@/core/theme';
import { MonthCalendar } from '@/ui/fields/MonthCalendar';

import { amountIn } from '../amountIn';
import { longDate } from '../dates';
import { eTicketingStore } from '../ETicketingStore';
import { Loaded } from '../Loaded';
import { Step, type DailyPurchase } from './DailyPurchase';
import { NumericInput } from './NumericInput';

const { catalogue } = eTicketingStore;

/** How many days ahead tickets are sold. */
const AHEAD = 30;

/** The first step: for which day, and how many tickets. */
export const DayStep = observer(function DayStep({ purchase }: { purchase: DailyPurchase }) {
  const styles = useStyles();
  const { selectedStartDate, prices } = purchase;
  const isOnSale = purchase.isOnSale();
  const today = new Date();
  return (
    <>
      <View style={styles.card}>
        <MonthCalendar
          selectedDate={selectedStartDate}
          onSelectedDateChanged={purchase.chooseDay}
          firstDay={today}
          lastDay={addDays(today, AHEAD)}
        />
      </View>
      <View style={styles.divider} />
      <Typography textAlign="center" style={styles.day}>
        {longDate(selectedStartDate)}
      </Typography>
      <Loaded
        state={catalogue.calendarState}
        isEmpty={!prices}
        load={catalogue.getCalendarDays}
        empty={null}
      >
        {isOnSale ? (
          <Prices purchase={purchase} />
        ) : (
          <Typography textAlign="center" color="errorText">
            {translate('ET_DAY_NOT_ALLOWED')}
          </Typography>
        )}
      </Loaded>
      <Button size="block" disabled={!isOnSale} onPress={() => purchase.goTo(Step.VISITORS)}>
        {translate('ET_CONTINUE_RESERVING')}
      </Button>
    </>
  );
});

const Prices = observer(function Prices({ purchase }: { purchase: DailyPurchase }) {
  const styles = useStyles();
  const { dayPrice, totalUnits, totalPrice, numberOfTicket } = purchase;
  const isToday = purchase.isToday();
  /** "2 units or 150 EGP", without what nobody can pay with. */
  const either = (units: string, money: string) =>
    [units, isToday && money].filter(Boolean).join(` ${translate('ET_OR')} `);
  return (
    <View style={[styles.card, styles.prices]}>
      <View>
        <Typography variant="body2" color="onSurfaceMediumEmphasis">
          {translate('ET_TICKET_PRICE_FOR_DAY')}
        </Typography>
        <Typography style={styles.amount}>
          {either(
            amountIn('ET_TICKET_UNIT_PER_PERSON', dayPrice?.unitsNumber),
            amountIn('ET_CURRENCY_PERSON', dayPrice?.ticketPrice),
          )}
        </Typography>
      </View>
      <View style={styles.total}>
        <View style={styles.fill}>
          <Typography variant="body2" color="onSurfaceMediumEmphasis">
            {translate('ET_TOTAL_UNITS')}
          </Typography>
          <Typography style={styles.amount}>
            {either(amountIn('ET_UNITS', totalUnits), amountIn('ET_CURRENCY', totalPrice))}
          </Typography>
        </View>
        <NumericInput value={numberOfTicket} setValue={purchase.updateCounter} />
      </View>
      {!isToday && <Typography variant="body2">{translate('ET_UNITS_ONLY')}</Typography>}
    </View>
  );
});

const useStyles = createStyles(({ palette, spacing }) => ({
  card: { borderRadius: spacing(2), backgroundColor: palette.others.surface },
  divider: { height: 1, backgroundColor: palette.others.outlineMain },
  day: { fontSize: 18, lineHeight: 26, fontWeight: '700' },
  prices: { gap: spacing(2), padding: spacing(2) },
  total: { flexDirection: 'row', alignItems: 'center', gap: spacing(2) },
  fill: { flex: 1 },
  amount: { fontWeight: '700' },
}));
