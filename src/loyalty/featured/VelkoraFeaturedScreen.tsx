import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { Image, View, type ImageSourcePropType } from 'react-native';

import { loyaltyImages } from '@/assets/loyalty';
import { ScreenNames } from '@/core/analytics';
import { navigationStore } from '@/core/navigation';
import { translate } from '@/core/texts';
import { Button, createStyles, Typography } from '@/core/theme';
import { internalNavigation } from '@/home/widgets/actions';
import Header from '@/ui/pages/Header';
import { ScreenContainerWithHeader } from '@/ui/pages/ScreenContainerWithHeader';
import TouchableOpacityExtended, { EventTypes } from '@/ui/TouchableOpacityExtended';

import type { VelkoraFeaturedItem } from '../velkoraTypes';
import { PointsShield } from './PointsShield';
import { velkoraFeaturedStore } from './VelkoraFeaturedStore';

const { velkoraFeatured } = loyaltyImages.velkoraScreen;

/** The ways to earn points. */
export default observer(function VelkoraFeaturedScreen() {
  const styles = useStyles();
  useEffect(() => void velkoraFeaturedStore.getVelkoraFeaturedComponents(), []);
  return (
    <ScreenContainerWithHeader
      noPadding
      shouldBlockContent
      containerStyles={styles.page}
      headerRender={<Header title={translate('Velkora_Featured_Screen_Title')} />}
    >
      <FeaturedCard
        title={translate('Velkora_Featured_Refferal_Card_title')}
        subTitle={translate('Velkora_Featured_Refferal_Card_subTitle')}
        image={velkoraFeatured.velkoraRefferalsCard}
        buttonText={translate('Velkora_Featured_Refferal_Card_button')}
        onPress={() => internalNavigation('referalIntro')}
      />
      <FeaturedCard
        title={translate('Velkora_Featured_Points_Card_title')}
        subTitle={translate('Velkora_Featured_Points_Card_subTitle')}
        image={velkoraFeatured.velkoraCollectPointsCard}
        buttonText={translate('Velkora_Featured_Points_Card_button')}
        onPress={() => navigationStore.navigateTo('VelkoraCollectPointsScreen')}
      />
      {velkoraFeaturedStore.velkoraFeaturedComponentList.map(item => (
        <VelkoraFeaturedComponent key={item.velkoraFeaturedId} item={item} />
      ))}
    </ScreenContainerWithHeader>
  );
});

interface FeaturedCardProps {
  title: string;
  subTitle: string;
  image: ImageSourcePropType;
  buttonText: string;
  onPress(): void;
}

function FeaturedCard({ title, subTitle, image, buttonText, onPress }: FeaturedCardProps) {
  const styles = useStyles();
  return (
    <View style={styles.card}>
      <View style={styles.row}>
        <Image source={image} resizeMode="contain" style={styles.picture} />
        <Words title={title} subTitle={subTitle} />
      </View>
      <Button size="block" onPress={onPress}>
        {buttonText}
      </Button>
    </View>
  );
}

function VelkoraFeaturedComponent({ item }: { item: VelkoraFeaturedItem }) {
  const styles = useStyles();
  const { velkoraFeaturedId: id, title, preview, points } = item;
  return (
    <View style={[styles.row, styles.item]}>
      <PointsShield points={points} size={88} />
      <View style={styles.words}>
        <Words title={title} subTitle={preview} />
        <TouchableOpacityExtended
          accessibilityHint={title}
          styleArr={styles.more}
          analyticsEventType={EventTypes.ScreenView}
          screenEventTitle={ScreenNames.VELKORA_FEATURED_DETAILS}
          analyticsEventParams={{ feature_id: String(id) }}
          onPress={() => navigationStore.navigateTo('velkoraFeaturedDetails', { id })}
        >
          <Typography variant="textSemiBold" color="primaryInk">
            {translate('Velkora_Featured_Card_button')}
          </Typography>
        </TouchableOpacityExtended>
      </View>
    </View>
  );
}

function Words({ title, subTitle }: { title: string; subTitle?: string }) {
  const styles = useStyles();
  return (
    <View style={styles.words}>
      <Typography variant="subtitle2Bold" numberOfLines={2}>
        {title}
      </Typography>
      <Typography variant="caption" color="onSurfaceMediumEmphasis">
        {subTitle}
      </Typography>
    </View>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  page: { gap: spacing(2), padding: spacing(2), paddingBottom: spacing(5) },
  card: {
    gap: spacing(2),
    padding: spacing(2),
    borderRadius: spacing(2),
    backgroundColor: palette.others.surface,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing(2) },
  picture: { width: 80, height: 80 },
  words: { flex: 1, gap: spacing(0.5) },
  item: {
    paddingVertical: spacing(2),
    borderBottomWidth: 1,
    borderBottomColor: palette.others.outline,
  },
  more: { alignSelf: 'flex-start', paddingVertical: spacing(0.5) },
}));
