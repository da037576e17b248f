import { makeAutoObservable } from 'mobx';

import { Connections } from '@/core/api/connections';
import type { Body } from '@/core/api/ExtendedAxios';
import { showError } from '@/core/banner';
import { LoadingState } from '@/core/enums';
import { errorBodyOf } from '@/core/failure';
import type { Id } from '@/core/ids';
import { load, quietly } from '@/core/operation';
import { PersistedRecord } from '@/core/persistence';
import { Settings } from '@/core/settings';
import { storage } from '@/platform/storage';

import { contentEndpoints } from '../endpoints';

const { tavrosaAxios } = Connections;

type ArticleType = 'news';

export interface ArticleImage {
  articleImageId: number;
  gallery: { imageId: number; imageURL?: string };
}

/** What lists and pages show of an article; each gets its own part of the fields. */
export interface Article {
  articleId: number;
  title: string;
  preview?: string;
  startDate?: string;
  createdAt?: string;
  /** HTML. */
  body?: string;
  imageURL?: string;
  videoURL?: string;
  articleCategory?: { title: string };
  articleImages?: ArticleImage[];
}

interface ArticleCategory {
  articleCategoryId: number;
  title: string;
}

/** The article's own picture, as one of its gallery. */
export const coverOf = ({ articleId, imageURL }: Article): ArticleImage => ({
  articleImageId: articleId,
  gallery: { imageId: articleId, imageURL },
});

/** The club's news. */
class ArticleStore {
  articleList: Article[] = [];
  /** The news of the academy whose page is open. */
  academyArticles: Article[] = [];
  errorLoadingArticle = false;
  featuredArticles: Article[] = [];
  articlesCategories: ArticleCategory[] = [];
  newIsLoading = LoadingState.IDLE;
  categoryIsLoading = LoadingState.IDLE;
  articleByIdLoading = LoadingState.IDLE;
  selectedArticle: Article | undefined = undefined;
  selectedArticleLanguage: string = Settings.DEFAULT_LANGUAGE_CODE;
  isGetArticlesByCategoryIdsLoading = false;
  /** The categories whose news are held, and those of the last request. */
  private heldCategories: string | undefined = undefined;
  private askedCategories = '';

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  getArticleById(id: Id, type: ArticleType): Promise<void> {
    this.selectedArticle = undefined;
    this.errorLoadingArticle = false;
    return load(
      this,
      'articleByIdLoading',
      () =>
        tavrosaAxios.httpGet<Body<{ article: Article; languageCode: string }>>(
          contentEndpoints.getArticle(id),
          { params: { type, isJson: false } },
        ),
      ({ data: { article, languageCode } }) => {
        this.selectedArticle = article;
        this.selectedArticleLanguage = languageCode;
      },
      // The page says that it is missing.
      () => (this.errorLoadingArticle = true),
    );
  }

  /** The news, unless they are others than those asked for last. */
  get askedArticles(): Article[] | undefined {
    return this.heldCategories === this.askedCategories ? this.articleList : undefined;
  }

  getAllArticles(type: ArticleType, categoryIds: Id[] = []): Promise<void> {
    const asked = String(categoryIds);
    this.askedCategories = asked;
    return load(
      this,
      'newIsLoading',
      async () => {
        const availableCountries = await storage.getItem(Settings.ASYNC_STORAGE_KEYS.country);
        return tavrosaAxios.httpGet<Body<Article[]>>(contentEndpoints.articles, {
          params: { availableCountries, status: 'published', type, categoryIds },
        });
      },
      ({ data }) => {
        this.articleList = data;
        this.heldCategories = asked;
      },
      failure => showError(errorBodyOf(failure)?.message),
    );
  }

  getNewsCategories(): Promise<void> {
    return load(
      this,
      'categoryIsLoading',
      () => tavrosaAxios.httpGet<Body<ArticleCategory[]>>(contentEndpoints.articlesCategories),
      ({ data }) => (this.articlesCategories = data),
      quietly,
    );
  }

  getArticlesByCategoryIds(type: ArticleType, categoryIds: Id[]): Promise<void> {
    return load(
      this,
      'isGetArticlesByCategoryIdsLoading',
      () =>
        tavrosaAxios.httpGet<Body<Article[]>>(contentEndpoints.articles, {
          params: { status: 'published', type, categoryIds },
        }),
      ({ data }) => (this.academyArticles = data),
      quietly,
    );
  }

  async getFeaturedArticles(): Promise<void> {
    await tavrosaAxios
      .httpGet<Body<Article[]>>(contentEndpoints.getFeaturedArticles)
      .then(({ data }) => (this.featuredArticles = data))
      .catch(() => undefined);
  }

  appendTheMasterImageToTheGallery(): void {
    const article = this.selectedArticle;
    if (article) article.articleImages = [coverOf(article), ...(article.articleImages ?? [])];
  }

  /** They are in the language and of the country that the app is about to leave. */
  clearFeaturedArticles(): Promise<void> {
    return articleRecord.clearStoreObservable('featuredArticles', []);
  }
}

export const articleStore = new ArticleStore();
export const articleRecord = new PersistedRecord('articles', articleStore, ['featuredArticles']);
