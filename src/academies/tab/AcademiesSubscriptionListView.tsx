import { View } from 'react-native';

import { images } from '@/assets/images';
import { createStyles, Typography } from '@/core/theme';
import ImageWithFallBack from '@/ui/pictures/ImageWithFallBack';

import type { AcademyGroup } from './academyGroups';
import { AcademySubscriptionCard } from './AcademySubscriptionCard';

/** An academy's banner above the members of the family who train there. */
export function AcademiesSubscriptionListView({
  title,
  academyImage,
  subscriptions,
}: AcademyGroup) {
  const styles = useStyles();
  return (
    <View style={styles.group}>
      <ImageWithFallBack
        source={{ uri: academyImage }}
        fallBackUrl={images.placeHolder}
        resizeMode="cover"
        style={styles.banner}
      />
      {!!title && (
        <Typography variant="subtitle1" accessibilityRole="header" style={styles.title}>
          {title}
        </Typography>
      )}
      {subscriptions.map(subscription => (
        <AcademySubscriptionCard key={subscription.subscriptionId} {...subscription} />
      ))}
    </View>
  );
}

const useStyles = createStyles(({ spacing }) => ({
  group: { marginBottom: spacing(2) },
  title: { marginTop: spacing(1.5), marginHorizontal: spacing(1.5) },
  banner: { width: '100%', height: 50 },
}));
