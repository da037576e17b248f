import { useCallback } from 'react';
import { View } from 'react-native';

import { images } from '@/assets/images';
import { navigationStore } from '@/core/navigation';
import { translate } from '@/core/texts';
import { Button, createStyles, ExtendedSVG, TextStyles, Typography } from '@/core/theme';
import { useScreenBackButton } from '@/ui/hooks';
import Header from '@/ui/pages/Header';
import { ScreenContainerWithHeader } from '@/ui/pages/ScreenContainerWithHeader';

/** Tells that the new password holds. */
export default function SuccessfulPasswordResetScreen() {
  const styles = useStyles();
  const goHome = useCallback(() => {
    navigationStore.resetTo('main');
    return true;
  }, []);
  useScreenBackButton(goHome);

  return (
    <ScreenContainerWithHeader noPadding headerRender={<Header />} containerStyles={styles.page}>
      <View style={styles.message}>
        <ExtendedSVG svgFile={images.checkout.orderCreated} width={160} height={160} />
        <Typography textAlign="center" style={styles.title}>
          {translate('CONFIRMATION_NEW_PASSWORD')}
        </Typography>
      </View>
      <Button size="block" onPress={goHome}>
        {translate('BACK_TO_HOME')}
      </Button>
    </ScreenContainerWithHeader>
  );
}

const useStyles = createStyles(({ spacing }) => ({
  page: { flexGrow: 1, padding: spacing(3) },
  message: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: spacing(3) },
  title: { ...TextStyles.h2Style, lineHeight: 30 },
}));
