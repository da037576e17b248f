import type { Request } from 'express';

import { pictureAddress, Refusal, say, type AreaRoutes } from '../../http';
import { restaurantList, type Meal } from './menus';
import { branchOf, reachedBy } from './pages';

type Restaurant = (typeof restaurantList)[number];

const picturesOf = (request: Request, names: (string | undefined)[]) =>
  names.flatMap(name =>
    name ? { imageURL: pictureAddress(request, name), isTempImagePath: false } : [],
  );

const cardOf = (request: Request, { restaurantId, name, logo, pictures }: Restaurant) => ({
  restaurantId,
  title: say(request, ...name),
  logoURL: pictureAddress(request, logo),
  restaurantImages: picturesOf(request, pictures),
});

const mealOf = (request: Request, id: number, { name, price, picture, description }: Meal) => ({
  restaurantCategoryMealId: id,
  name: say(request, ...name),
  price,
  description: description && say(request, ...description),
  mealImages: picturesOf(request, [picture]),
});

/** A restaurant's menu; an id says the restaurant, the category and the place in it. */
const menuOf = (request: Request, { restaurantId, menu }: Restaurant) =>
  menu.map(({ name, meals }, index) => {
    const restaurantCategoryId = restaurantId * 100 + index + 1;
    return {
      restaurantCategoryId,
      name: say(request, ...name),
      restaurantCategoryMeals: meals.map((meal, place) =>
        mealOf(request, restaurantCategoryId * 100 + place + 1, meal),
      ),
    };
  });

const missing = (request: Request) =>
  new Refusal(404, {
    code: 404,
    reason: 'NOT_FOUND',
    message: say(request, 'This is no longer on the table.', 'هذا لم يعد متاحًا.'),
  });

function restaurantOf(request: Request): Restaurant {
  const restaurant = restaurantList.find(
    ({ restaurantId }) => String(restaurantId) === request.params.restaurantId,
  );
  if (!restaurant) throw missing(request);
  return restaurant;
}

/** The club's restaurants and what they serve. */
export const restaurants: AreaRoutes = ({ main }, club) => {
  main.get('/restaurants', (request, response) => {
    const near = reachedBy(club(), request).map(({ branchId }) => branchId);
    const data = restaurantList
      .filter(({ branchIds }) => branchIds.some(id => near.includes(id)))
      .map(restaurant => cardOf(request, restaurant));
    response.json({ data });
  });

  main.get('/branches/:branchId/restaurants', (request, response) => {
    const { branchId } = branchOf(request);
    const data = restaurantList
      .filter(({ branchIds }) => branchIds.includes(branchId))
      .map(restaurant => cardOf(request, restaurant));
    response.json({ data });
  });

  main.get('/restaurants/categories/meals/:mealId', (request, response) => {
    const meal = restaurantList
      .flatMap(restaurant => menuOf(request, restaurant))
      .flatMap(({ restaurantCategoryMeals }) => restaurantCategoryMeals)
      .find(({ restaurantCategoryMealId: id }) => String(id) === request.params.mealId);
    if (!meal) throw missing(request);
    response.json({ data: meal });
  });

  main.get('/restaurants/:restaurantId', (request, response) => {
    const restaurant = restaurantOf(request);
    response.json({
      data: {
        ...cardOf(request, restaurant),
        restaurantGallery: restaurant.gallery.map(row =>
          row.map(name => pictureAddress(request, name)),
        ),
        branches: reachedBy(club(), request)
          .filter(({ branchId }) => restaurant.branchIds.includes(branchId))
          .map(({ branchId, title, titleAr }) => ({
            branchId,
            title: say(request, title, titleAr),
          })),
      },
    });
  });

  main.get('/restaurants/:restaurantId/categories', (request, response) => {
    response.json({ data: menuOf(request, restaurantOf(request)) });
  });
};
