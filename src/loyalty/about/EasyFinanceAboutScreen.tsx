import { Image, View, type ImageSourcePropType } from 'react-native';

import { loyaltyImages } from '@/assets/loyalty';
import { translate } from '@/core/texts';
import { Button, createStyles, Typography, useTheme } from '@/core/theme';
import { openInAppBrowser } from '@/platform/inAppBrowser';
import { linkIn } from '@/ui/isValidURL';
import Header from '@/ui/pages/Header';
import { ScreenContainerWithHeader } from '@/ui/pages/ScreenContainerWithHeader';

const { easyFinance1, easyFinance2, easyFinance3 } = loyaltyImages.velkoraScreen;

/** Buying in instalments. The club decides in its texts what the cards say and where they lead. */
export default function EasyFinanceAboutScreen() {
  const styles = useStyles();
  return (
    <ScreenContainerWithHeader
      noPadding
      containerStyles={styles.page}
      headerRender={<Header title={translate('EASY_FINANCE')} />}
    >
      {[easyFinance1, easyFinance2, easyFinance3].map((picture, index) => (
        <EasyFinanceComponent
          key={index}
          picture={picture}
          title={translate(`EASY_FINANCE_TITLE_${index + 1}`)}
          description={translate(`EASY_FINANCE_${index + 1}`)}
          url={translate(`EASY_FINANCE_${index + 1}_URL`)}
        />
      ))}
    </ScreenContainerWithHeader>
  );
}

interface EasyFinanceComponentProps {
  picture: ImageSourcePropType;
  title: string;
  description: string;
  url: string;
}

function EasyFinanceComponent({ picture, title, description, url }: EasyFinanceComponentProps) {
  const styles = useStyles();
  const { palette } = useTheme();

  const open = async () => {
    const link = linkIn(url);
    if (!link) return;
    await openInAppBrowser(link, { bar: palette.primary.value, controls: palette.others.surface });
  };

  return (
    <View style={styles.card}>
      <View style={styles.row}>
        <Image source={picture} style={styles.picture} />
        <View style={styles.words}>
          <Typography variant="subtitle1" style={styles.title}>
            {title}
          </Typography>
          <Typography variant="body2" color="onSurfaceMediumEmphasis">
            {description}
          </Typography>
        </View>
      </View>
      <Button size="block" accessibilityHint={title} onPress={open}>
        {translate('READ_MORE')}
      </Button>
    </View>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  page: { gap: spacing(2), padding: spacing(2) },
  card: {
    gap: spacing(2),
    padding: spacing(2),
    borderRadius: spacing(2),
    backgroundColor: palette.others.surface,
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing(2) },
  picture: { width: 72, height: 72, borderRadius: 36 },
  words: { flex: 1, gap: spacing(0.5) },
  title: { fontWeight: '700' },
}));
