import { Image } from 'react-native';

import { engagementImages } from '@/assets/engagement';
import { navigationStore } from '@/core/navigation';
import { TABS } from '@/core/tabs';
import { translate } from '@/core/texts';
import { Button, Heading, Typography } from '@/core/theme';
import { useClosingBackButton } from '@/ui/hooks';
import { Notice } from '@/ui/pages/Notice';

const backToMenu = () => navigationStore.resetToTab(TABS.MENU);

/** Thanks the member who has referred friends. */
export default function ReferralGiftScreen() {
  // Beneath lie the friends who were just sent.
  useClosingBackButton(true, backToMenu);
  return (
    <Notice>
      <Image
        source={engagementImages.referralGiftImage}
        resizeMode="contain"
        style={{ width: 220, height: 220 }}
      />
      <Heading>{translate('CONTACT_YOU_LATER')}</Heading>
      <Typography textAlign="center" color="onSurfaceMediumEmphasis">
        {translate('GIFT_DESC')}
      </Typography>
      <Button size="block" onPress={backToMenu}>
        {translate('GO_BACK')}
      </Button>
    </Notice>
  );
}
