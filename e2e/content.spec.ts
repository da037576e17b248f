/*
 * Reads news, pictures and events as a visitor without a member. The tests open a screen through
 * the app driver, or by address for the calendar, and use the backend's faults both to make
 * requests fail and to serve an answer of their own. The gallery test needs real touches, which
 * moveFingers sends to the browser directly.
 */
import type { Page } from '@playwright/test';

import { expect, test } from './fixtures';

test('somebody reads the news of a category and comes back to it', async ({ app, page }) => {
  await app.start();
  await app.open('newsList');
  await page.getByRole('tab', { name: 'Football' }).click();
  await expect(page.getByText('Our swimmers bring home eleven medals')).toBeHidden();
  await page.getByText('The under-twelves reach the cup final').click();
  await expect(page.getByText('Two goals down at half-time')).toBeVisible();
  await page.getByRole('button', { name: 'Video 3' }).click();
  await expect(page.locator('video')).toBeVisible();
  // Several buttons may be called Back while the film is open, so the last one in the page is
  // taken.
  await page.getByRole('button', { name: 'Back' }).last().click();
  await expect(page.getByRole('tab', { name: 'Football' })).toHaveAttribute(
    'aria-selected',
    'true',
  );
});

test('colours that were pasted into the news hide no text', async ({ app, page }) => {
  const body = '<p style="color: black; background-color: white">From another page</p>';
  const article = { articleId: 1, title: 'Pasted', body };
  // A fault with status 200 simply replaces the answer, here with an article whose text brings its
  // own colours. It has to be in place before the article is opened.
  app.backend.desk.faults.push({ path: '/articles/1', status: 200, body: { data: { article } } });
  await app.start();
  await app.open('articleDetails', { id: 1 });
  const text = page.getByText('From another page');
  const title = page.getByRole('heading', { name: 'Pasted' });
  // The text is compared with the title and not with a fixed colour, so the test holds whatever
  // colours the app uses.
  const colorOf = (element: typeof text) => element.evaluate(each => getComputedStyle(each).color);
  expect(await colorOf(text)).toBe(await colorOf(title));
});

test('an article that is gone is said to be missing, and the next one opens in its place', async ({
  app,
  page,
}) => {
  await app.start();
  await app.open('articleDetails', { id: 99 });
  await expect(page.getByText('Something went wrong')).toBeVisible();
  // Opened without starting the app anew, so the error of article 99 has to give way to the new
  // article.
  await app.open('articleDetails', { id: 1 });
  await expect(page.getByText('Our swimmers bring home eleven medals')).toBeVisible();
});

/** Touches the middle of the screen at these distances from its left side, and moves there on to others. */
async function moveFingers(page: Page, from: number[], to: number[]): Promise<void> {
  // Such a session exists only in Chromium-based browsers. The index of a place serves as the
  // finger's id, so from and to must list the fingers in the same order and be equally long.
  const screen = await page.context().newCDPSession(page);
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', places: number[]) =>
    screen.send('Input.dispatchTouchEvent', {
      type,
      touchPoints: places.map((x, id) => ({ x, y: 400, id })),
    });
  await touch('touchStart', from);
  // Moves in four steps, so that the app sees a gesture and not a jump. From [190, 220] to [60,
  // 350] the first step is at 157.5 and 252.5.
  for (const part of [0.25, 0.5, 0.75, 1]) {
    const places = from.map((x, finger) => x + (to[finger] - x) * part);
    await touch('touchMove', places);
  }
  // An empty list means that all fingers have left the screen.
  await touch('touchEnd', []);
}

test('the gallery shows a branch, and its pictures fill the screen', async ({ app, page }) => {
  await app.start();
  await app.open('gallery');
  await page.getByRole('button', { name: 'Filter' }).click();
  await page.getByRole('button', { name: /^Branch/ }).click();
  await page.getByText('Tavrosa Alexandria').click();
  await page.getByRole('button', { name: 'Show the pictures' }).click();
  await expect(page.getByRole('button', { name: /^Picture/ })).toHaveCount(3);

  await page.getByRole('button', { name: 'Picture 2' }).click();
  await expect.poll(() => app.route()).toBe('imageView');
  const picture = (number: number) => page.getByRole('img', { name: `Picture ${number}` }).last();
  await expect(picture(2)).toBeInViewport();
  // Moved to its edge while it is large, it stays in sight when it gets smaller.
  await moveFingers(page, [190, 220], [60, 350]);
  await moveFingers(page, [390], [20]);
  // The fingers close from 300 to 84 apart, so the picture shrinks after it was dragged 370 to the
  // left; at least 70% of it must then be in sight.
  await moveFingers(page, [50, 350], [158, 242]);
  await expect(picture(2)).toBeInViewport({ ratio: 0.7 });
  await moveFingers(page, [50, 350], [190, 210]);
  // A swipe to the next one, and another down, which closes.
  for (const [x, y] of [
    [-200, 0],
    [0, 250],
  ]) {
    // Both swipes start at the same point: one ends at 10, 400 and the other at 210, 650.
    await page.mouse.move(210, 400);
    await page.mouse.down();
    await page.mouse.move(210 + x, 400 + y, { steps: 5 });
    await page.mouse.up();
    if (x) await expect(picture(3)).toBeInViewport();
  }
  await expect.poll(() => app.route()).toBe('gallery');
});

test('the calendar of events goes to a day and shows what takes place', async ({ app, page }) => {
  const { desk } = app.backend;
  desk.faults.push({ path: '/calendar/events', status: 400 });
  await app.start({ country: 'KE' });
  await page.goto(`${app.backend.url}/widgets#events`);
  const retry = page.getByRole('button', { name: 'Try again' });
  await expect(retry).toBeVisible();
  // The fault has no limit on its times, so it must be cleared before the retry.
  desk.clear();
  await retry.click();
  // The closed month lets presses through to the cards below it.
  await page
    .getByRole('button', { name: /\d [AP]M/ })
    .first()
    .click({ trial: true });
  // Forced, which skips Playwright's check that nothing else would receive the click.
  await page.getByRole('button', { name: 'Show or hide the month' }).click({ force: true });
  await page.getByRole('button', { name: /^12 / }).click();
  const event = page.getByRole('button', { name: /\d [AP]M/ }).last();
  await event.click();
  await expect(page.getByText('Pictures')).toBeVisible();
});
