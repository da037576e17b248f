import { TouchableOpacity, View } from 'react-native';

import { academiesImages } from '@/assets/academies';
import { images } from '@/assets/images';
import { navigationStore } from '@/core/navigation';
import { translate } from '@/core/texts';
import { createStyles, ExtendedSVG, StyleConstants, Typography } from '@/core/theme';
import ImageWithFallBack from '@/ui/pictures/ImageWithFallBack';

import { academyStore } from '../AcademyStore';
import { PopupMenu } from '../PopupMenu';
import type { SubscriptionEntry } from './academyGroups';

/** Somebody's place in an academy, with the way to its calendar and out of it. */
export function AcademySubscriptionCard({
  subscriptionId,
  name,
  image,
  academyId,
  academy,
}: SubscriptionEntry) {
  const styles = useStyles();

  const openCalendar = () => {
    academyStore.setCurrentAcademy({ academyId: Number(academyId), isSubscribedTo: true });
    academyStore.selectedSubscribedAcademy = academy;
    navigationStore.navigateTo('academyDetails', { openSchedule: true });
  };

  return (
    <View style={styles.card}>
      <View style={styles.row}>
        <ImageWithFallBack
          source={{ uri: image }}
          fallBackUrl={images.contactPlaceholder}
          style={styles.picture}
        />
        <Typography variant="subtitle1" numberOfLines={1} style={styles.name}>
          {name}
        </Typography>
        <PopupMenu
          label={translate('SPORTS_SUBSCRIPTION_MENU')}
          items={[
            {
              text: translate('SPORTS_UNSUBSCRIBE_BUTTON'),
              color: 'error',
              onPress: () => void academyStore.deleteAcademySubscription(subscriptionId),
            },
          ]}
        />
      </View>
      <TouchableOpacity accessibilityRole="button" style={styles.calendar} onPress={openCalendar}>
        <ExtendedSVG svgFile={academiesImages.academeis.calendarSvg} color={StyleConstants.black} />
        <Typography variant="subtitle2Bold" style={styles.calendarText}>
          {translate('ACADEMY_CALNDER')}
        </Typography>
      </TouchableOpacity>
    </View>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  card: {
    margin: spacing(1.5),
    marginBottom: 0,
    borderRadius: spacing(1.5),
    overflow: 'hidden',
    backgroundColor: palette.others.surface,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing(1.5), padding: spacing(2) },
  picture: { width: 50, height: 50, borderRadius: 25 },
  name: { flex: 1 },
  calendar: {
    height: 80,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing(0.5),
    backgroundColor: palette.primary.value,
  },
  calendarText: { color: StyleConstants.black },
}));
