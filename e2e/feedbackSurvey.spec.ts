import type { Page } from '@playwright/test';

import { createSurveyAnswers } from '../backend/areas/feedback/survey';
import { expect, test } from './fixtures';

const press = (page: Page, name: string) => page.getByRole('button', { name, exact: true }).click();
const question = (page: Page, name: string) =>
  expect(page.getByRole('heading', { name })).toBeVisible();

test('a member answers the survey in two sittings, and is asked no more', async ({ app, page }) => {
  test.setTimeout(180_000);
  await app.start({ member: '1001_1' });
  await app.open('Home');
  await press(page, 'Answer');
  await question(page, 'How was your season?');
  await press(page, 'Answer six questions');
  await press(page, 'Start');

  await question(page, 'How do you like your club this season?');
  await expect(page.getByRole('button', { name: 'Next' })).toBeDisabled();
  await page.getByRole('radio', { name: 'Good', exact: true }).click();
  await press(page, 'Next');
  await page.getByRole('radio', { name: '4' }).click();
  await page.getByRole('checkbox', { name: 'This doesn’t concern me' }).click();
  await press(page, 'Next');
  await page.getByRole('checkbox', { name: 'Another answer' }).click();
  await page.getByLabel('Your answer').fill('The sauna');
  await press(page, 'Next');
  await question(page, 'What should we add next?');

  await page.reload();
  await app.open('survey');
  await press(page, 'Start');
  await question(page, 'What should we add next?');
  await press(page, 'Previous');
  await expect(page.getByLabel('Your answer')).toHaveValue('The sauna');
  await press(page, 'Next');
  await page.getByRole('checkbox', { name: 'More padel courts' }).click();
  await page.getByRole('checkbox', { name: 'A quiet room for work' }).click();
  await press(page, 'Next');
  await page.getByRole('slider').click({ position: { x: 5, y: 30 } });
  await expect(page.getByRole('slider')).toHaveAttribute('aria-valuenow', '0');
  await page.getByRole('slider').press('ArrowRight');
  await expect(page.getByRole('slider')).toHaveAttribute('aria-valuenow', '1');
  const box = (await page.getByRole('slider').boundingBox())!;
  await page.mouse.move(box.x + 10, box.y + 30);
  await page.mouse.down();
  await page.mouse.move(box.x + box.width - 5, box.y + 30, { steps: 5 });
  await page.mouse.up();
  await expect(page.getByRole('slider')).toHaveAttribute('aria-valuenow', '10');
  await press(page, 'Next');
  await page.getByLabel('Your answer 2').fill('Parking');

  app.backend.desk.faults.push({ path: '/surveys/7/responses', disconnect: true });
  await press(page, 'Send my answers');
  await expect(page.getByRole('alert')).toContainText('Something went wrong.');
  await expect(page.getByLabel('Your answer 2')).toHaveValue('Parking');
  app.backend.desk.faults.pop();
  await press(page, 'Send my answers');
  await expect(page.getByText('Thank you!')).toBeVisible();
  const answers = app.backend.club.part(createSurveyAnswers).get('1001_1');
  expect(answers?.map(({ value }) => value)).toEqual([
    2,
    true,
    'The sauna',
    [741, 743],
    10,
    { 1: 'Parking' },
  ]);

  await press(page, 'Back to the club');
  await expect.poll(() => app.route()).toBe('Home');
  await app.open('surveyModal');
  await expect(page.getByText('You have already answered')).toBeVisible();
  await press(page, 'Back to the club');
  await expect(page.getByText('Tell us in the chat.')).toBeAttached();
});

test('a survey that doesn’t come leaves a way out', async ({ app, page }) => {
  await app.start({ member: '1001_1' });
  app.backend.desk.faults.push({ path: '/surveys', status: 400, times: 2 });
  await app.open('surveyModal');
  await expect(page.getByText('Something went wrong.')).toBeVisible();
  await press(page, 'Close');
  await expect.poll(() => app.route()).toBe('Home');
  await app.open('survey');
  await press(page, 'Try again');
  await press(page, 'Start');
  await question(page, 'How do you like your club this season?');
});
