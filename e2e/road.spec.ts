import { addDays } from 'date-fns/addDays';
import { format } from 'date-fns/format';
import { ar } from 'date-fns/locale/ar';

import { createBookings } from '../backend/areas/sports/bookings';
import { hoursOn } from '../backend/areas/sports/calendar';
import { CODE, PASSWORD } from '../backend/people';
import { texts } from '../backend/texts';
import { expect, test } from './fixtures';
import { pay } from './payment';

test('from a fresh phone to the member’s home, into Arabic and out again', async ({
  app,
  page,
}) => {
  test.slow();
  const press = (name: string) => page.getByRole('button', { name, exact: true }).click();

  // The notes of the version belong to this road.
  app.backend.desk.clear();
  await app.start({ fresh: true });
  await page.getByText('Choose a country').click();
  await page.getByText('Egypt', { exact: true }).click();
  await press('Continue');

  await press('Next');
  await press('Confirm');
  await expect(page.getByRole('heading', { name: 'What’s new' })).toBeVisible();
  await press('Back');
  await page.getByText('Welcome to Tavrosa').click();

  await press('Sign in as a member');
  await page.getByLabel('Membership number').fill('1001');
  await page.getByLabel('Sequence').fill('1');
  await page.getByLabel('Password', { exact: true }).fill('Club1234');
  await press('Sign in');
  await expect(page.getByText('Karim')).toBeVisible();
  await expect(page.getByRole('button', { name: 'My card', exact: true })).toBeVisible();

  await press('Settings');
  await press('العربية');
  await expect(page.getByText('كريم')).toBeVisible();
  await expect(page.locator('html')).toHaveAttribute('dir', 'rtl');

  await press('الإعدادات');
  await press('تسجيل الخروج');
  await page.getByRole('dialog').getByRole('button', { name: 'تسجيل الخروج' }).click();
  await expect(page.getByRole('button', { name: 'دخول الأعضاء' })).toBeVisible();
  expect(await page.evaluate(() => Object.keys(localStorage))).not.toContain('accessToken');
});

test('a family that is new to the app registers, renews and books a swimming course, in Arabic', async ({
  app,
  page,
}) => {
  test.slow();
  const say = (key: string) => texts[key][1];
  const press = (name: string | RegExp) => page.getByRole('button', { name }).last().click();
  const pick = (name: string | RegExp) =>
    page.getByRole('radio', { name }).or(page.getByRole('checkbox', { name })).first().click();
  const type = (key: string, text: string) =>
    page.getByRole('textbox', { name: say(key) }).fill(text);
  const payByCard = async () => {
    await press('باي موب (بطاقة)');
    await pay(page);
  };

  await app.start({ language: 'ar', theme: 'light' });
  await app.open('welcomeScreen');
  await press(say('REGISTER'));
  await type('MEMBERSHIP_ID', '1006');
  await type('SEQUENCE_NUMBER', '1');
  await press(say('REGISTER'));
  await press(say('CONFIRM_MEMBERSHIP'));
  await page.locator('input:visible').first().fill(CODE);
  await press(say('TO_CONFIRM'));
  const passwords = page.locator('input[type=password]:visible');
  await passwords.first().fill(PASSWORD);
  await passwords.last().fill(PASSWORD);
  await press(say('REGISTER'));

  await press(say('RENEWAL_BUTTON_TEXT'));
  await press(say('RENEWAL_BUTTON_TEXT'));
  await press(say('RENEWAL_DELIVER_TO_HOME'));
  await press(say('CONFIRM'));
  await press(new RegExp(`^${say('CARDS_DELIVERY_ADDRESS_CITY')}`));
  await page.getByRole('menuitem', { name: 'القاهرة' }).click();
  await press(new RegExp(`^${say('CARDS_DELIVERY_ADDRESS_ZONE')}`));
  await page.getByRole('menuitem', { name: 'المعادي' }).click();
  await type('CARDS_DELIVERY_STREET', 'شارع 9');
  await type('CARDS_DELIVERY_BUILDING', '12');
  await type('CARDS_DELIVERY_APARTMENT', '7');
  await type('CARDS_DELIVERY_FLOOR', '2');
  await press(say('CARDS_DELIVERY_ADDRESS_SAVE'));
  await press(/^ادفع الآن.*9075/);
  await payByCard();
  await press(say('WHEEL_ROTATE'));
  await press(say('BACK'));
  await expect(page.getByText(/^عضويتك سارية حتى/)).toBeVisible();

  const openSports = () => page.getByText('الرياضة', { exact: true }).last().click();
  await openSports();
  await press(say('NEW_SRS_LETS_START'));
  await press(say('AGREE_MEDICAL_BTN_TEXT'));
  await press('السباحة');
  await pick('ملك فهمي');
  await press(say('NEW_SRS_SELECT_BRANCH'));
  await page.getByRole('menuitem', { name: 'تافروسا الزمالك' }).click();
  await pick('مبتدئ');
  await page.getByRole('checkbox').click();
  await press('تأكيد');
  await pick('شهر بشهر');
  await pick('الشهر الأول');
  await pick(/مي رشاد/);
  await pick(/^أوافق على شروط الأكاديمية/);
  await press(say('NEW_SRS_ADD_CART'));
  await expect(page.getByText('تم حجز مكانك')).toBeVisible();
  await press('السلة');
  await press(say('NEW_SRS_CHECKOUT'));
  await payByCard();
  await press('متابعة');

  await openSports();
  await press(say('NEW_SRS_CALENDAR_TITLE'));
  const { club } = app.backend;
  const course = club.part(createBookings).reservations.at(-1)!;
  let firstDay = new Date(`${course.from}T12:00`);
  while (!hoursOn(club, course, format(firstDay, 'yyyy-MM-dd')).length) {
    firstDay = addDays(firstDay, 1);
  }
  if (firstDay.getMonth() !== new Date().getMonth()) await press('الشهر التالي');
  await page
    .getByRole('button', { name: format(firstDay, 'd LLLL', { locale: ar }), exact: true })
    .click();
  await expect(page.getByText('الرياضة: السباحة')).toBeVisible();

  // The academies' own pages know of the place, and sell no second one.
  await app.open('SportsReservations');
  await press(new RegExp(`^${say('SPORT_RESERVATION_PICK_PLAYER')}`));
  await page.getByRole('menuitem', { name: 'ملك فهمي' }).click();
  await press(say('SPORT_RESERVATION_SCHEDULE_NOW'));
  await expect(page.getByText(/مي رشاد/).last()).toBeVisible();
});
