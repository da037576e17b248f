import type { ComponentType } from 'react';
import { useWindowDimensions, View } from 'react-native';

import { translate } from '@/core/texts';
import { createStyles } from '@/core/theme';
import Header from '@/ui/pages/Header';
import { TabViewComponent } from '@/ui/pages/TabViewComponent';

interface PageTab {
  key: string;
  /** The key of the label. */
  title: string;
  List: ComponentType;
}

interface TabbedPageProps {
  title: string;
  showBack?: boolean;
  tabs: PageTab[];
  initialTab?: number;
}

/** Lists side by side, under tabs that share the width. */
export function TabbedPage({ title, showBack, tabs, initialTab }: TabbedPageProps) {
  const styles = useStyles();
  const { width } = useWindowDimensions();
  return (
    <View style={styles.screen}>
      <Header title={title} hasActionButton={showBack} />
      <TabViewComponent
        routes={tabs.map(tab => ({ key: tab.key, title: translate(tab.title) }))}
        initialTab={initialTab}
        tabStyle={{ width: width / tabs.length }}
        renderScene={({ route }) => {
          const tab = tabs.find(({ key }) => key === route.key);
          return tab && <tab.List />;
        }}
      />
    </View>
  );
}

const useStyles = createStyles(({ palette }) => ({
  screen: { flex: 1, backgroundColor: palette.others.background },
}));
