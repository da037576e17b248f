import { pictureAddress, say, type AreaRoutes } from '../../http';
import { articles, categories } from './articles';

const DAY = 24 * 60 * 60 * 1000;

/** News, galleries and events. */
export const content: AreaRoutes = ({ main }) => {
  main.get('/articles', (request, response) => {
    const { availableCountries: country } = request.query;
    const wanted = [request.query['categoryIds[]'] ?? []].flat().map(Number);
    const data = articles
      .filter(
        ({ countries, categoryId }) =>
          (!country || countries.some(code => code === country)) &&
          (wanted.length === 0 || wanted.includes(categoryId)),
      )
      .sort((one, other) => one.age - other.age)
      .map(({ articleId, title, preview, picture, age, categoryId }) => {
        const category = categories.find(
          ({ articleCategoryId }) => articleCategoryId === categoryId,
        );
        return {
          articleId,
          title: say(request, ...title),
          preview: say(request, ...preview),
          imageURL: pictureAddress(request, picture),
          startDate: new Date(Date.now() - age * DAY).toISOString(),
          articleCategory: category && { title: say(request, ...category.title) },
        };
      });
    response.json({ data });
  });
};
