import { useEffect } from 'react';
import { View } from 'react-native';

import { handleChatWithCustomerService } from '@/account/limitedAccess/customerService';
import { openKYCForm } from '@/account/limitedAccess/kycForm';
import { images } from '@/assets/images';
import { Analytics, ScreenNames, ScreenViewedEvent } from '@/core/analytics';
import { translate } from '@/core/texts';
import { Button, createStyles, ExtendedSVG, Heading, Typography, useTheme } from '@/core/theme';
import Header from '@/ui/pages/Header';
import { ScreenContainerWithHeader } from '@/ui/pages/ScreenContainerWithHeader';

/** Tells a limited member that the time to complete their details is over, and what helps. */
export function LimitedUserEndAccessModel({ onClose }: { onClose(): void }) {
  const styles = useStyles();
  const { palette } = useTheme();

  useEffect(() => {
    Analytics.LogEventScreenViewed(new ScreenViewedEvent(ScreenNames.LIMITED_ACCESS_USER));
  }, []);

  return (
    <ScreenContainerWithHeader noPadding headerRender={<Header isHeaderExit onPress={onClose} />}>
      <View style={styles.page}>
        <ExtendedSVG
          svgFile={images.exclamationMark}
          color={palette.error.value}
          width={96}
          height={96}
        />
        <Heading color="error">{translate('LIMITED_USER_CUSTOMER_STOP_SERVICES')}</Heading>
        <Typography textAlign="center" style={styles.text}>
          {translate('LIMITED_USER_CUSTOMER_DESCRIPTION')}
        </Typography>
        <Button size="block" onPress={openKYCForm}>
          {translate('LIMITED_USER_UPDATE_DATA_BUTTON')}
        </Button>
        <Button
          size="block"
          style={styles.chat}
          onPress={() => handleChatWithCustomerService(ScreenNames.Home_Screen)}
        >
          {translate('LIMITED_USER_CUSTOMER_SERVICE_BUTTON')}
        </Button>
        <Button size="block" variant="outlined" onPress={onClose}>
          {translate('BACK')}
        </Button>
      </View>
    </ScreenContainerWithHeader>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing(2),
    padding: spacing(3),
  },
  text: { marginBottom: spacing(2) },
  chat: { borderWidth: 1, borderColor: palette.others.lightGreyColor },
}));
