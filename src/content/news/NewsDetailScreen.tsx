import { format } from 'date-fns/format';
import { isValid } from 'date-fns/isValid';
import { observer } from 'mobx-react-lite';
import { ScrollView, View } from 'react-native';

import { images } from '@/assets/images';
import { appLink } from '@/core/appLink';
import { useRouteParams } from '@/core/hooks';
import type { Id } from '@/core/ids';
import { translate } from '@/core/texts';
import { createStyles, Heading, Typography } from '@/core/theme';
import { HtmlView } from '@/ui/HtmlView';
import { IconButtonComponent } from '@/ui/IconButtonComponent';
import Header from '@/ui/pages/Header';
import { RecordPage } from '@/ui/pages/RecordPage';
import { share } from '@/ui/share';

import { articleStore, type Article } from './ArticleStore';
import { GallerySlider } from './GallerySlider';

const load = (id: Id) => articleStore.getArticleById(id, 'news');

/** One article, with its pictures or its film. */
export default observer(function NewsDetailScreen() {
  const { id } = useRouteParams('articleDetails');
  const article = articleStore.selectedArticle;
  return (
    <RecordPage
      id={id}
      record={article}
      idOf={({ articleId }) => articleId}
      load={load}
      header={
        <Header
          title={translate('NEWS')}
          customRightButton={
            article && (
              <IconButtonComponent
                headerIcon={images.shared.shareIcon}
                label={translate('SHARE_ARTICLE')}
                onPress={() => shareArticle(article)}
              />
            )
          }
        />
      }
    >
      {shown => <ArticlePage article={shown} />}
    </RecordPage>
  );
});

async function shareArticle({ articleId, title }: Article): Promise<void> {
  const link = appLink({ redirect: 'articleDetails', entityId: articleId });
  await share(`${title} ${link}`);
}

function ArticlePage({ article }: { article: Article }) {
  const styles = useStyles();
  const { title, createdAt, articleCategory, body } = article;
  const date = new Date(createdAt ?? '');
  return (
    <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
      <GallerySlider key={article.articleId} article={article} />
      <Heading textAlign="start">{title}</Heading>
      <View style={styles.facts}>
        {!!articleCategory && (
          <View style={styles.chip}>
            <Typography variant="caption" style={styles.category}>
              {articleCategory.title}
            </Typography>
          </View>
        )}
        <Typography variant="caption" color="onSurfaceMediumEmphasis">
          {isValid(date) && format(date, 'dd/MM/yy')}
        </Typography>
      </View>
      <HtmlView html={body} />
    </ScrollView>
  );
}

const useStyles = createStyles(({ palette, spacing }) => ({
  page: { gap: spacing(1.5), padding: spacing(2), paddingBottom: spacing(5) },
  facts: { flexDirection: 'row', alignItems: 'center', gap: spacing(1.5) },
  chip: {
    paddingHorizontal: spacing(1.5),
    paddingVertical: spacing(0.5),
    borderRadius: spacing(2),
    backgroundColor: palette.primary.value,
  },
  category: { color: palette.primary.contrast },
}));
