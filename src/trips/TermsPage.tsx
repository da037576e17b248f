import { View } from 'react-native';

import { createStyles } from '@/core/theme';
import Header from '@/ui/pages/Header';
import { LoadedWebPage } from '@/ui/pages/LoadedWebPage';

/** Terms that the club keeps as a page of its own. */
export function TermsPage({ title, address }: { title: string; address: string }) {
  const styles = useStyles();
  return (
    <View style={styles.screen}>
      <Header title={title} />
      <LoadedWebPage address={address} title={title} />
    </View>
  );
}

const useStyles = createStyles(({ palette }) => ({
  screen: { flex: 1, backgroundColor: palette.others.background },
}));
