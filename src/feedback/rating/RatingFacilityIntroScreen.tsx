import { View } from 'react-native';

import { images } from '@/assets/images';
import { navigationStore } from '@/core/navigation';
import { translate } from '@/core/texts';
import { Button, createStyles, ExtendedSVG, Heading, Typography, useTheme } from '@/core/theme';
import { ScreenContainerWithHeader } from '@/ui/pages/ScreenContainerWithHeader';

import { RatingHeader } from './RatingHeader';

/** Says how a facility is rated. */
export default function RatingFacilityIntroScreen() {
  const styles = useStyles();
  const { palette } = useTheme();
  return (
    <ScreenContainerWithHeader
      noPadding
      headerRender={<RatingHeader />}
      containerStyles={styles.page}
    >
      <View style={styles.words}>
        <ExtendedSVG
          svgFile={images.shared.ratingFacilityLogoSvg}
          color={palette.primary.value}
          width={180}
          height={180}
        />
        <Heading>{translate('RATING_FACILITY_INTRO_TITLE')}</Heading>
        <Typography textAlign="center" color="onSurfaceMediumEmphasis">
          {translate('RATING_FACILITY_INTRO_DESCRIPTION')}
        </Typography>
      </View>
      <Button size="block" onPress={() => navigationStore.navigateTo('qrScanning')}>
        {translate('RATING_FACILITY_INTRO_RATE_NOW')}
      </Button>
      <Button size="block" variant="outlined" onPress={navigationStore.leave}>
        {translate('RATING_FACILITY_INTRO_LEAVE_BUTTON')}
      </Button>
    </ScreenContainerWithHeader>
  );
}

const useStyles = createStyles(({ spacing }) => ({
  page: { flexGrow: 1, gap: spacing(1.5), padding: spacing(2), paddingBottom: spacing(3) },
  words: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing(2),
    padding: spacing(2),
  },
}));
