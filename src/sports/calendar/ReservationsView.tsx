import { format } from 'date-fns/format';
import { View } from 'react-native';

import { translate } from '@/core/texts';
import { createStyles, Typography, useTheme } from '@/core/theme';

import { BasicCard } from '../BasicCard';
import type { SrsCalendarDay, SrsCalendarReservation } from '../records';
import { SportIcon } from '../SportIcon';
import { nameOf } from '../words';

interface ReservationsViewProps {
  day: Date | undefined;
  /** All that the server has for the day; it may send several entries. */
  entries: SrsCalendarDay[];
}

/** The reservations of one day. */
export function ReservationsView({ day, entries }: ReservationsViewProps) {
  const styles = useStyles();
  if (!day || entries.length === 0) {
    return (
      <Typography textAlign="center" color="onSurfaceMediumEmphasis" style={styles.nothing}>
        {translate('NEW_SRS_NO_RESERVATIONS')}
      </Typography>
    );
  }
  const reservations = entries.flatMap(entry => entry.reservations ?? []);
  return (
    <View style={styles.day}>
      <View style={styles.row}>
        <View style={styles.date}>
          <Typography textAlign="center" style={styles.number}>
            {format(day, 'd')}
          </Typography>
          <Typography variant="caption" textAlign="center">
            {format(day, 'LLL')}
          </Typography>
        </View>
        <View>
          <Typography variant="subtitle2Bold">{format(day, 'EEE')}</Typography>
          <Typography variant="caption" color="onSurfaceMediumEmphasis">
            {translate('BOOKINGS_OF_DAY', { count: reservations.length })}
          </Typography>
        </View>
        <View style={styles.line} />
      </View>
      {reservations.map((reservation, index) => (
        <ReservationItem key={index} item={reservation} />
      ))}
    </View>
  );
}

/** "9:05 AM", with the server's words for the halves of the day. */
const getDateFromHour = (hour: number, minute: number): string =>
  `${hour % 12 || 12}:${String(minute).padStart(2, '0')} ${translate(hour < 12 ? 'AM' : 'PM')}`;

function ReservationItem({ item }: { item: SrsCalendarReservation }) {
  const styles = useStyles();
  const { palette } = useTheme();
  const { day, academy, branch, player } = item;
  return (
    <View style={styles.item}>
      <View style={styles.row}>
        <Typography variant="body2">
          {`${getDateFromHour(day.fromHour, day.fromMinute)}  - ${getDateFromHour(day.toHour, day.toMinute)}`}
        </Typography>
        <View style={styles.line} />
      </View>
      <View style={styles.row}>
        <View style={styles.frame}>
          <SportIcon uri={academy?.icon} size={28} color={palette.others.onSurface} />
        </View>
        <BasicCard style={styles.card}>
          <Typography variant="body2">
            {`${translate('NEW_SRS_ACADEMY_NAME')}: ${nameOf(academy)}`}
          </Typography>
          <Typography variant="body2">
            {`${translate('NEW_SRS_BRANCH_NAME')}: ${nameOf(branch)}`}
          </Typography>
          <Typography variant="body2" numberOfLines={1}>
            {`${translate('NEW_SRS_PLAYER_NAME')}: ${nameOf(player)}`}
          </Typography>
        </BasicCard>
      </View>
    </View>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  // Clear of the home tab, which rises above the bar.
  nothing: { marginHorizontal: spacing(4), marginBottom: spacing(5) },
  day: { gap: spacing(2), padding: spacing(2), paddingBottom: spacing(5) },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing(1.5) },
  date: { minWidth: spacing(5) },
  number: { fontSize: 22, lineHeight: 28, fontWeight: '700' },
  line: { flex: 1, height: 1, backgroundColor: palette.others.outline },
  item: { gap: spacing(1) },
  frame: {
    width: 56,
    height: 56,
    borderRadius: 28,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: palette.others.lightBorder,
  },
  card: { flex: 1, gap: 4 },
}));
