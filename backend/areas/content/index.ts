import type { Request } from 'express';

import { pictureAddress, Refusal, say, type AreaRoutes } from '../../http';
import { articles, categories, type Article } from './articles';
import { events } from './events';

const DAY = 24 * 60 * 60 * 1000;

const filmAddress = (request: Request, film: string): string =>
  pictureAddress(request, film).replace('.webp', '.mp4');

/** What lists show of an article. */
function rowOf(request: Request, article: Article) {
  const { articleId, title, preview, picture, age, categoryId } = article;
  const category = categories.find(({ articleCategoryId }) => articleCategoryId === categoryId);
  return {
    articleId,
    title: say(request, ...title),
    preview: say(request, ...preview),
    imageURL: pictureAddress(request, picture),
    startDate: new Date(Date.now() - age * DAY).toISOString(),
    articleCategory: category && { title: say(request, ...category.title) },
  };
}

function pageOf(request: Request, article: Article) {
  const { preview, body, picture, more = [], film } = article;
  const { startDate: createdAt, ...row } = rowOf(request, article);
  const pictures = [...(film ? [] : [picture]), ...more];
  return {
    ...row,
    createdAt,
    body: [preview, ...body].map(text => `<p>${say(request, ...text)}</p>`).join(''),
    videoURL: film ? filmAddress(request, film) : '',
    articleImages: pictures.map((name, index) => ({
      articleImageId: index + 1,
      gallery: { imageId: index + 1, imageURL: pictureAddress(request, name) },
    })),
  };
}

/** News, galleries and events. */
export const content: AreaRoutes = (services, club) => {
  const { main } = services;
  events(services, club);

  main.get('/articles', (request, response) => {
    const { availableCountries: country, type } = request.query;
    const wanted = [request.query['categoryIds[]'] ?? []].flat().map(Number);
    const data = articles
      .filter(
        ({ countries, categoryId }) =>
          type === 'news' &&
          (!country || countries.some(code => code === country)) &&
          (wanted.length === 0 || wanted.includes(categoryId)),
      )
      .sort((one, other) => one.age - other.age)
      .map(article => rowOf(request, article));
    response.json({ data });
  });

  main.get('/articles/categories', (request, response) => {
    response.json({
      data: categories.map(({ articleCategoryId, title }) => ({
        articleCategoryId,
        title: say(request, ...title),
      })),
    });
  });

  main.get('/articles/featured', (request, response) => {
    response.json({ data: articles.slice(0, 3).map(article => rowOf(request, article)) });
  });

  main.get('/articles/:id', (request, response) => {
    const article = articles.find(({ articleId }) => String(articleId) === request.params.id);
    if (!article) {
      throw new Refusal(404, {
        code: 404,
        message: say(request, 'This article is no longer there.', 'لم يعد هذا الخبر متاحًا.'),
      });
    }
    const languageCode = say(request, 'en', 'ar');
    response.json({ data: { article: pageOf(request, article), languageCode } });
  });
};
