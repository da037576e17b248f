import { observer } from 'mobx-react-lite';
import { Image, View } from 'react-native';

import { loyaltyImages } from '@/assets/loyalty';
import { tabHeaders } from '@/core/services';
import { translate } from '@/core/texts';
import { createStyles, Heading, Typography } from '@/core/theme';
import { uiStore } from '@/core/uiStore';
import { Notice } from '@/ui/pages/Notice';

/** Tells those who aren't members yet what the programme is. */
export const VelkoraLogoutComponent = observer(function VelkoraLogoutComponent() {
  const styles = useStyles();
  const headers = tabHeaders.current;
  return (
    <View style={styles.screen}>
      {headers && <headers.MainTabsProfileHeader count={uiStore.notificationCount} />}
      <Notice>
        <Image
          source={loyaltyImages.velkoraScreen.velkoraNonMember}
          resizeMode="contain"
          style={styles.picture}
        />
        <Heading>{translate('VELKORA_WELCOME')}</Heading>
        <Typography textAlign="center">{translate('VELKORA_WIN_POINTS')}</Typography>
        <Typography textAlign="center" color="onSurfaceMediumEmphasis">
          {translate('VELKORA_EXCHANGE_POINTS')}
        </Typography>
      </Notice>
    </View>
  );
});

const useStyles = createStyles(({ palette }) => ({
  screen: { flex: 1, backgroundColor: palette.others.background },
  picture: { width: 240, height: 200 },
}));
