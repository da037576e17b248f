import { View } from 'react-native';
import { useRouteParams } from '@/core/hooks';
import { translate } from '@/core/texts';
import { createStyles, Typography } from '@/core/theme';
import Header from '@/ui/pages/Header';

import { PageScreen } from '../PageScreen';
import { isWebAddress } from './addresses';

/** Any web page that another screen names. */
export default function WebViewScreen() {
  const styles = useStyles();
  const { title, uri } = useRouteParams('webViewScreen');
  const header = <Header title={title} />;
  if (!uri || !isWebAddress(uri)) {
    return (
      <View style={styles.screen}>
        {header}
        <Typography textAlign="center" style={styles.missing}>
          {translate('ERROR')}
        </Typography>
      </View>
    );
  }
  return <PageScreen key={uri} header={header} title={title ?? ''} address={uri} />;
}

const useStyles = createStyles(({ palette, spacing }) => ({
  screen: { flex: 1, backgroundColor: palette.others.background },
  missing: { marginTop: spacing(8) },
}));
