import { View } from 'react-native';

import { images } from '@/assets/images';
import { config } from '@/core/config';
import { translate } from '@/core/texts';
import { Button, createStyles, ExtendedSVG, Heading, Typography, useTheme } from '@/core/theme';
import { openLink } from '@/platform/openLink';
import Header from '@/ui/pages/Header';
import { ScreenContainerWithHeader } from '@/ui/pages/ScreenContainerWithHeader';

const writeEmail = () => openLink(`mailto:${config.CUSTOMER_SERVICE_EMAIL}`).catch(() => {});

/** Says that nobody answers the chat now, and how else to reach the club. */
export default function CustomerServiceUnavailableModal() {
  const styles = useStyles();
  const { palette } = useTheme();
  return (
    <ScreenContainerWithHeader noPadding headerRender={<Header />} containerStyles={styles.page}>
      <ExtendedSVG
        svgFile={images.shared.customerServicesImage}
        color={palette.primary.value}
        width={122}
        height={122}
      />
      <Heading style={styles.title}>
        {translate('CUSTOMER_SERVICE_UNAVAILABLE_MODAL_OUT_OF_TIME')}
      </Heading>
      <Typography textAlign="center">{translate('CUSTOMER_SERVICE_UNAVAILABLE_NOW')}</Typography>
      <Typography textAlign="center" color="primaryInk" style={styles.hotline}>
        {translate('CUSTOMER_SERVICE_UNAVAILABLE_MODAL_HOTLINE_TEXT')}
      </Typography>
      <Typography textAlign="center">
        {translate('CUSTOMER_SERVICE_UNAVAILABLE_MODAL_EMAIL')}
      </Typography>
      <View style={styles.button}>
        <Button size="block" variant="outlined" onPress={writeEmail}>
          {translate('CUSTOMER_SERVICE_UNAVAILABLE_MODAL_SEND_EMAIL_BTN')}
        </Button>
      </View>
    </ScreenContainerWithHeader>
  );
}

const useStyles = createStyles(({ spacing }) => ({
  page: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: spacing(2),
    padding: spacing(2),
  },
  title: { marginTop: spacing(2) },
  hotline: { fontWeight: '700' },
  button: { alignSelf: 'stretch', marginTop: spacing(2) },
}));
