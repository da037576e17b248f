import { observer } from 'mobx-react-lite';
import { useEffect, type ReactNode } from 'react';
import { View } from 'react-native';

import { navigationStore } from '@/core/navigation';
import { inLanguage, translate } from '@/core/texts';
import { Button, createStyles, Typography, useTheme } from '@/core/theme';

import { BasicCard } from '../BasicCard';
import { CheckedSvgComponent } from '../drawings';
import type { SrsGroupDay } from '../records';
import { SportRervationStore } from '../SportRervationStore';
import { ReservationStatusValue } from '../vocabulary';
import { beginLine, DateViewer, nameOf, writeHours } from '../words';
import { RemainingInstalments } from './RemainingInstalments';

const { counter, instalments, players } = SportRervationStore;

const PAID = [ReservationStatusValue.Paid, ReservationStatusValue.PartialPaid];

/** A player's reservation, with what is left to pay of it. */
export const ReservedSportSummary = observer(function ReservedSportSummary({
  coninueClicked,
}: {
  coninueClicked(): void;
}) {
  const styles = useStyles();
  const { cartCounter } = counter;
  const { platyerDetails } = players;

  // Whoever comes back may find another booking here, or may have paid for some of this one.
  useEffect(() => void instalments.refreshInstalments(), [cartCounter, platyerDetails]);
  useEffect(() => () => instalments.forget(), []);

  return (
    <View style={styles.summary}>
      <RemainingInstalments />
      <ReservationCard />
      <Button variant="outlined" size="block" onPress={coninueClicked}>
        {translate('NEW_SRS_CONTINUE_RESERVATION')}
      </Button>
      <Button
        size="block"
        accessibilityLabel={translate('VIEW_CART')}
        onPress={() => navigationStore.navigateTo('sportsReservationCartScreen')}
      >
        <View style={styles.ends}>
          <Typography variant="textSemiBold" style={styles.onButton}>
            {translate('ITEMS_ADDED', { count: cartCounter })}
          </Typography>
          <Typography variant="textSemiBold" style={styles.onButton}>
            {translate('VIEW_CART')}
          </Typography>
        </View>
      </Button>
    </View>
  );
});

const ReservationCard = observer(function ReservationCard() {
  const styles = useStyles();
  const { palette } = useTheme();
  const { reservationStatus, fromDate, toDate, amount, currentGroup } =
    players.platyerDetails?.reservationInfo ?? {};
  const { days, courtName, courtNameArabic } = currentGroup ?? {};
  const isPaid = !!reservationStatus && PAID.includes(reservationStatus.id);
  return (
    <BasicCard style={styles.card}>
      <View style={styles.heading}>
        <CheckedSvgComponent color={palette.others.onSurface} />
        <Typography accessibilityRole="header" variant="subtitle2Bold">
          {translate('NEW_SRS_SPORT_RESERVED')}
        </Typography>
      </View>
      <Line label="STATUS">
        <Typography
          variant="body2"
          style={{ color: isPaid ? palette.success.contrast : palette.others.primaryInk }}
        >
          {nameOf(reservationStatus)}
        </Typography>
      </Line>
      <Line label="FROM">{fromDate && DateViewer(new Date(fromDate))}</Line>
      <Line label="TO">{toDate && DateViewer(new Date(toDate))}</Line>
      {days && (
        <>
          <Typography variant="body2">{`${translate('NEW_SRS_DAYS')}:`}</Typography>
          {days.map((day, index) => (
            <Typography key={index} variant="body2">
              {writeDay(day)}
            </Typography>
          ))}
        </>
      )}
      {!!(courtName || courtNameArabic) && (
        <Line label="NEW_SRS_Location">{inLanguage(courtName, courtNameArabic)}</Line>
      )}
      {amount !== undefined && <Line label="PRICE">{`${amount} ${translate('EGP')}`}</Line>}
    </BasicCard>
  );
});

function writeDay(day: SrsGroupDay): string {
  const name = inLanguage(day.dayName, day.dayNameArabic);
  const coach = inLanguage(day.coachName, day.coachNameArabic);
  const hours = `${name} ${writeHours(day).join(' - ')}`;
  // Nobody coaches a game that the member has booked.
  return coach ? `${hours} (${coach})` : hours;
}

const Line = ({ label, children }: { label: string; children: ReactNode }) => (
  <Typography variant="body2">
    {`${beginLine(label)}: `}
    {children}
  </Typography>
);

const useStyles = createStyles(({ palette, spacing }) => ({
  summary: { gap: spacing(2), paddingVertical: spacing(1) },
  card: { gap: spacing(1) },
  heading: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing(1.5),
    marginBottom: spacing(1),
  },
  ends: { alignSelf: 'stretch', flexDirection: 'row', justifyContent: 'space-between' },
  onButton: { color: palette.primary.contrast },
}));
