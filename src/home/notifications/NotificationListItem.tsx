import { observer } from 'mobx-react-lite';
import { TouchableOpacity, View } from 'react-native';

import { createStyles, Typography, useTheme } from '@/core/theme';

import { ageOf } from './age';
import { isSeen, type NotificationPayload } from './payload';

/** All rows are as high as two lines of title and of text need, so that long lists scroll smoothly. */
export const ROW_HEIGHT = 100;

interface NotificationListItemProps {
  notification: NotificationPayload;
  onPressNotification(notification: NotificationPayload): void;
}

export const NotificationListItem = observer(function NotificationListItem({
  notification,
  onPressNotification,
}: NotificationListItemProps) {
  const styles = useStyles();
  const { palette } = useTheme();
  const { surfaceLowerEmphasis, backgroundLight } = palette.others;
  const hasBeenSeen = isSeen(notification);
  return (
    <View style={styles.row}>
      <TouchableOpacity
        accessibilityRole="button"
        activeOpacity={0.9}
        style={[
          styles.card,
          { backgroundColor: hasBeenSeen ? surfaceLowerEmphasis : backgroundLight },
        ]}
        onPress={() => onPressNotification(notification)}
      >
        <View style={styles.texts}>
          <Typography
            variant="caption"
            numberOfLines={2}
            style={[styles.title, !hasBeenSeen && styles.unseen]}
          >
            {notification.title}
          </Typography>
          <Typography variant="overline" numberOfLines={2} style={styles.body}>
            {notification.body}
          </Typography>
        </View>
        <Typography variant="overline" textAlign="end" style={styles.age}>
          {ageOf(notification)}
        </Typography>
      </TouchableOpacity>
    </View>
  );
});

const useStyles = createStyles(({ spacing }) => ({
  row: { height: ROW_HEIGHT, paddingBottom: spacing(1) },
  card: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: spacing(1.5),
    borderRadius: spacing(1),
  },
  texts: { width: '75%', gap: 2 },
  title: { fontSize: 14, lineHeight: 19 },
  unseen: { fontWeight: '700' },
  body: { fontSize: 12, lineHeight: 16 },
  age: { width: '20%', alignSelf: 'flex-end', marginBottom: spacing(1), fontSize: 11 },
}));
