import { Image } from 'react-native';

import { loyaltyImages } from '@/assets/loyalty';
import { translate } from '@/core/texts';
import { createStyles, Heading, Typography } from '@/core/theme';
import Header from '@/ui/pages/Header';
import { ScreenContainerWithHeader } from '@/ui/pages/ScreenContainerWithHeader';

/** How points are collected. */
export default function VelkoraCollectPointsScreen() {
  const styles = useStyles();
  return (
    <ScreenContainerWithHeader
      noPadding
      containerStyles={styles.page}
      headerRender={<Header title={translate('Velkora_Featured_Screen_Title')} />}
    >
      <Image
        source={loyaltyImages.velkoraScreen.velkoraCollectPoints.velkoraCollectPointsCard}
        resizeMode="contain"
        style={styles.picture}
      />
      <Heading>{translate('Velkora_collect_Points_screen_title')}</Heading>
      <Typography textAlign="center" color="onSurfaceMediumEmphasis">
        {translate('Velkora_Featured_Points_screen_subTitle')}
      </Typography>
    </ScreenContainerWithHeader>
  );
}

const useStyles = createStyles(({ spacing }) => ({
  page: { alignItems: 'center', justifyContent: 'center', gap: spacing(2), padding: spacing(2) },
  picture: { width: 200, height: 200 },
}));
