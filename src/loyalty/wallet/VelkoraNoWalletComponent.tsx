import { loyaltyImages } from '@/assets/loyalty';
import { navigationStore } from '@/core/navigation';
import { translate } from '@/core/texts';
import { Button, ExtendedSVG, Heading, Typography, useTheme } from '@/core/theme';
import { Notice } from '@/ui/pages/Notice';

/** For a main member whose wallet the club has not opened yet. */
export function VelkoraNoWalletComponent() {
  const { palette } = useTheme();
  return (
    <Notice>
      <ExtendedSVG
        svgFile={loyaltyImages.velkoraScreen.velkoraNoWalletSVG}
        color={palette.primary.value}
        width={180}
        height={180}
      />
      <Heading>{translate('NO_WALLET_TITLE')}</Heading>
      <Typography textAlign="center" color="onSurfaceMediumEmphasis">
        {translate('NO_WALLET_DESCRIPTION')}
      </Typography>
      <Button onPress={() => navigationStore.openRoute('freshChatScreen')}>
        {translate('VELKORA_CONTACT_US')}
      </Button>
    </Notice>
  );
}
