import { makeAutoObservable } from 'mobx';

import { Connections } from '@/core/api/connections';
import type { Id } from '@/core/api/endpoints/encode';
import type { Body } from '@/core/api/ExtendedAxios';
import { load, quietly } from '@/core/operation';
import type { NewsItem } from '@/ui/ListNewsItems';

import { contentEndpoints } from '../endpoints';

const { tavrosaAxios } = Connections;

/** The club's news. */
export class ArticleStore {
  /** Those of the academy whose page is open. */
  academyArticles: NewsItem[] = [];
  isGetArticlesByCategoryIdsLoading = false;

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
  }

  getArticlesByCategoryIds(type: string, categoryIds: Id[]): Promise<void> {
    return load(
      this,
      'isGetArticlesByCategoryIdsLoading',
      () =>
        tavrosaAxios.httpGet<Body<NewsItem[]>>(contentEndpoints.articles, {
          params: { status: 'published', type, categoryIds },
        }),
      ({ data }) => (this.academyArticles = data),
      quietly,
    );
  }
}

export const articleStore = new ArticleStore();
