import { observer } from 'mobx-react-lite';
import { useCallback, useEffect, useState } from 'react';
import { FlatList, View } from 'react-native';

import { LoadingState } from '@/core/enums';
import { translate } from '@/core/texts';
import { createStyles, Heading, Typography } from '@/core/theme';
import { useInternetReachable } from '@/platform/network';
import { useReconnected } from '@/ui/hooks';
import { ListNewsItems } from '@/ui/ListNewsItems';
import { BackendResourceWrapper } from '@/ui/pages/BackendResourceWrapper';
import Header from '@/ui/pages/Header';
import { LoadFailed } from '@/ui/pages/LoadFailed';
import NoInternetPlaceHolder from '@/ui/pages/NoInternetPlaceHolder';

import { articleStore, type Article } from './ArticleStore';
import { NewsCategoriesSlider } from './NewsCategoriesSlider';

const renderArticle = ({ item }: { item: Article }) => <ListNewsItems item={item} />;

/** The club's news, all of them or those of one category. */
export default observer(function NewsListScreen() {
  const styles = useStyles();
  const [current, setCurrent] = useState(0);
  const isOnline = useInternetReachable();
  const { askedArticles, articlesCategories, newIsLoading, categoryIsLoading } = articleStore;

  const show = useCallback((chip: number) => {
    setCurrent(chip);
    // The first chip stands for all categories.
    const category = articleStore.articlesCategories[chip - 1];
    return articleStore.getAllArticles('news', category && [category.articleCategoryId]);
  }, []);
  const open = useCallback(
    (chip: number) => Promise.all([show(chip), articleStore.getNewsCategories()]),
    [show],
  );
  useEffect(() => void open(0), [open]);

  const hasFailed = [newIsLoading, categoryIsLoading].includes(LoadingState.ERROR);
  const isLoading = [LoadingState.IDLE, LoadingState.LOADING].includes(newIsLoading);
  useReconnected(() => {
    if (hasFailed) void open(current);
  });

  const placeholder = () => {
    if (isLoading) {
      return (
        <View style={styles.waiting}>
          <BackendResourceWrapper state={LoadingState.LOADING} />
        </View>
      );
    }
    if (hasFailed) {
      return isOnline ? <LoadFailed onRetry={() => open(current)} /> : <NoInternetPlaceHolder />;
    }
    return (
      <Typography textAlign="center" color="onSurfaceMediumEmphasis" style={styles.waiting}>
        {translate('NO_NEWS')}
      </Typography>
    );
  };
  return (
    <View style={styles.screen}>
      <Header title={translate('NEWS')} />
      <FlatList
        data={isLoading ? [] : askedArticles?.slice()}
        keyExtractor={({ articleId }) => String(articleId)}
        renderItem={renderArticle}
        showsVerticalScrollIndicator={false}
        contentContainerStyle={styles.page}
        ListHeaderComponent={
          <View style={styles.head}>
            <Heading textAlign="start">{translate('LATEST_NEWS')}</Heading>
            <NewsCategoriesSlider
              titles={[translate('ALL_NEWS'), ...articlesCategories.map(({ title }) => title)]}
              current={current}
              onPress={show}
            />
          </View>
        }
        ListEmptyComponent={placeholder()}
      />
    </View>
  );
});

const useStyles = createStyles(({ palette, spacing }) => ({
  screen: { flex: 1, backgroundColor: palette.others.background },
  page: { flexGrow: 1, gap: spacing(2), padding: spacing(2) },
  head: { gap: spacing(2) },
  waiting: { height: 200, marginTop: spacing(4) },
}));
