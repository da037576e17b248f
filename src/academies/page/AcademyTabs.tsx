import { observer } from 'mobx-react-lite';
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { Analytics, ScreenNames, ScreenViewedEvent } from '@/core/analytics';
import { academyNews } from '@/core/services';
import { translate } from '@/core/texts';
import { createStyles, Spinner, useTheme } from '@/core/theme';
import { BranchlocationCard, type BranchlocationCardProps } from '@/ui/BranchlocationCard';
import { ListNewsItems } from '@/ui/ListNewsItems';
import { ParallaxHeaderWithTabs } from '@/ui/pages/ParallaxHeaderWithTabs';
import { TabTooltipComponent } from '@/ui/pages/TabTooltipComponent';
import { useTabLayout } from '@/ui/pages/useTabLayout';
import { GalleryTab } from '@/ui/pictures/GalleryTab';

const TABS = ['about', 'clubs', 'news', 'gallery'] as const;
type Tab = (typeof TABS)[number];

interface AcademyTabsProps {
  headerImage?: string;
  /** The keys of the tabs' titles. */
  titles: Record<Tab, string>;
  about: ReactNode;
  clubs: BranchlocationCardProps[];
  gallery?: string[][];
  /** The academy is still on its way; what came before it shows already. */
  isLoading?: boolean;
  /** Goes with the events of the tabs, for the analytics. */
  eventParams?: { source?: string };
}

/** What an academy's page tells, under the academy's picture. */
export function AcademyTabs({
  headerImage,
  titles,
  about,
  clubs,
  gallery,
  isLoading = false,
  eventParams,
}: AcademyTabsProps) {
  const styles = useStyles();
  const { palette } = useTheme();
  const { measure, layout } = useTabLayout(TABS, 2.4);

  const scenes: Record<Tab, ReactNode> = {
    about,
    clubs: clubs.map(club => <BranchlocationCard key={club.branchId} {...club} />),
    news: isLoading ? <Waiting /> : <News />,
    gallery: isLoading ? <Waiting /> : <GalleryTab gallery={gallery} />,
  };

  return (
    <>
      <ParallaxHeaderWithTabs
        {...layout}
        headerImage={headerImage ?? undefined}
        routes={TABS.map(key => ({ key, title: translate(titles[key]) }))}
        activeColor={palette.primary.value}
        renderScene={({ route }) => (
          <View style={styles.scene} onLayout={measure(route.key)}>
            {scenes[route.key as Tab]}
          </View>
        )}
        onChangeTabIndex={index =>
          Analytics.LogEventScreenViewed(
            new ScreenViewedEvent(ScreenNames.Academy_Details_Screen, {
              ...eventParams,
              sub_page: index === 0 ? 'about-academy' : TABS[index],
            }),
          )
        }
      />
      <TabTooltipComponent isWithParallaxHeader />
    </>
  );
}

function Waiting() {
  const { palette } = useTheme();
  return <Spinner size="large" color={palette.primary.value} />;
}

const News = observer(function News() {
  const news = academyNews.current;
  if (news?.isGetArticlesByCategoryIdsLoading) return <Waiting />;
  return news?.academyArticles.map(article => (
    <ListNewsItems key={article.articleId} item={article} />
  ));
});

const useStyles = createStyles(({ spacing }) => ({
  scene: { gap: spacing(1.5), padding: spacing(2) },
}));
