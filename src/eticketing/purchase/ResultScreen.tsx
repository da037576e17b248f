import { useEffect } from 'react';
import { View } from 'react-native';

import { images } from '@/assets/images';
import { notificationBannerStore } from '@/core/banner';
import { navigationStore } from '@/core/navigation';
import { translate } from '@/core/texts';
import { Button, createStyles, ExtendedSVG, Heading, useTheme } from '@/core/theme';

import { TicketPage } from '../TicketPage';

const goHome = () => navigationStore.resetTo('ETicketingHomeScreen');

interface ResultScreenProps {
  isSuccess: boolean;
  message?: string;
  onButtonPress?: unknown;
}

/** How a purchase has ended, with one way on. */
export function ResultScreen({ isSuccess, message, onButtonPress }: ResultScreenProps) {
  const styles = useStyles();
  const { palette } = useTheme();
  useEffect(() => {
    if (isSuccess) notificationBannerStore.dropErrors();
  }, [isSuccess]);
  return (
    <TicketPage selectedIndex={1} onPressBack={goHome} takesSwipes>
      <View style={styles.result}>
        <ExtendedSVG
          svgFile={isSuccess ? images.shared.selectedItem : images.onBoarding.closeSVG}
          color={isSuccess ? palette.primary.value : palette.error.value}
          width={120}
          height={120}
        />
        <Heading>{message}</Heading>
        <Button
          size="block"
          onPress={() => (typeof onButtonPress === 'function' ? onButtonPress() : goHome())}
        >
          {translate(isSuccess ? 'ET_CONTINUE_RESERVING' : 'ERROR')}
        </Button>
      </View>
    </TicketPage>
  );
}

const useStyles = createStyles(({ spacing }) => ({
  result: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: spacing(4) },
}));
