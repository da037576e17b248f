import { textIn, type Text } from '../../http';
import type { PaymentPage } from './pages';

const POUNDS = ['EGP', 'جنيه'];
/** What the app sells in Mauritius is priced in Egypt. */
const CURRENCIES = { EG: POUNDS, KE: ['KES', 'شلن كيني'], MU: POUNDS };

export const isOpen = ({ isPaid, isDue }: PaymentPage): boolean => !isPaid && (isDue?.() ?? true);

const escape = (text: string) =>
  text.replace(/[&<>"']/g, character => `&#${character.charCodeAt(0)};`);

/** Whose page it is, by the ERP's id of the way to pay; that of the cards for any other. */
const PROVIDERS: Partial<Record<number, Text>> = {
  2: ['Fawry', 'فوري'],
  4: ['Velkora', 'فيلكورا'],
  6: ['Fawry', 'فوري'],
  8: ['M-Pesa', 'إم-بيسا'],
};
const CARDS: Text = ['Paymob', 'باي موب'];

function amountOf({ amount, owner, language }: PaymentPage): string {
  const [english, arabic] = CURRENCIES[owner.country];
  const digits = amount.toLocaleString('en', {
    minimumFractionDigits: Number.isInteger(amount) ? 0 : 2,
    maximumFractionDigits: 2,
  });
  return language === 'ar' ? `${digits} ${arabic}` : `${english} ${digits}`;
}

const STYLE = `
  * { box-sizing: border-box; }
  body { margin: 0; min-height: 100vh; font: 16px/1.5 'Open Sans', system-ui, sans-serif; color: #17233a; background: #eef2f7; }
  header { padding: 20px 24px 64px; color: #fff; background: #17457a; }
  .brand { display: flex; align-items: center; gap: 10px; font-weight: 700; }
  .brand i { width: 26px; height: 26px; border-radius: 50%; background: radial-gradient(circle at 50% 120%, #17457a 55%, #ffcf5c 57%); }
  .sum { margin: 20px 0 0; font-size: 32px; font-weight: 700; line-height: 1.2; }
  .for { margin: 4px 0 0; opacity: .85; }
  main { max-width: 440px; margin: -40px auto 0; padding: 0 16px 32px; }
  .box { padding: 20px; border-radius: 16px; background: #fff; box-shadow: 0 2px 12px #17233a1f; }
  h1 { margin: 0 0 12px; font-size: 18px; }
  p { margin: 0 0 16px; }
  label { display: flex; align-items: center; gap: 12px; margin-bottom: 10px; padding: 12px 14px; border: 1px solid #ccd5e1; border-radius: 12px; cursor: pointer; }
  label:has(:checked) { border-color: #17457a; box-shadow: 0 0 0 1px #17457a; }
  input { width: 20px; height: 20px; margin: 0; flex: none; accent-color: #17457a; }
  small { display: block; color: #5b687c; }
  button, .button { display: block; width: 100%; min-height: 50px; margin-top: 10px; font: inherit; font-weight: 700; border: 0; border-radius: 25px; color: #fff; background: #17457a; cursor: pointer; }
  .button { padding: 13px; text-align: center; text-decoration: none; }
  button.second { border: 1px solid #17457a; color: #17457a; background: none; }
  button.quiet { color: #5b687c; background: none; }
  button:disabled { opacity: .6; }
  .number { margin: 16px 0; padding: 16px; border-radius: 12px; font-size: 28px; font-weight: 700; letter-spacing: 2px; text-align: center; direction: ltr; background: #eef2f7; }
  footer { margin-top: 20px; font-size: 13px; text-align: center; color: #5b687c; }`;

const ONE_PRESS = `document.addEventListener('submit', () =>
  setTimeout(() => document.querySelectorAll('button').forEach(each => { each.disabled = true; })));`;

/** The provider's frame around each of its pages. */
function frame(page: PaymentPage, body: string, script = ONE_PRESS): string {
  const say = textIn(page.language);
  const { language, method = 0 } = page;
  const provider = say(...(PROVIDERS[method] ?? CARDS));
  return `<!doctype html>
<html lang="${language}" dir="${language === 'ar' ? 'rtl' : 'ltr'}">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${provider}</title>
<style>${STYLE}</style>
<header>
  <div class="brand"><i></i>${provider}</div>
  <p class="sum">${amountOf(page)}</p>
  <p class="for">${escape(page.title)}</p>
</header>
<main>
  <div class="box">${body}</div>
  <footer>${say('A test page: no money moves.', 'صفحة تجريبية: لا تُحوَّل أي أموال.')}</footer>
</main>
<script>${script}</script>
</html>`;
}

const card = (value: string, name: string, note: string, isChosen = false) => `
  <label><input type="radio" name="choice" value="${value}"${isChosen ? ' checked' : ''}>
    <span>${name}<small>${note}</small></span></label>`;

/** Cards to try, the way to an outlet, and the way out. */
export function checkout(page: PaymentPage): string {
  const say = textIn(page.language);
  return frame(
    page,
    `<form method="post">
      <h1>${say('Choose a card', 'اختر بطاقة')}</h1>
      ${card('paid', say('Card ending in 4242', 'بطاقة تنتهي بـ 4242'), say('Is accepted', 'تُقبل'), true)}
      ${card('refused', say('Card ending in 0002', 'بطاقة تنتهي بـ 0002'), say('Is refused by the bank', 'يرفضها البنك'))}
      ${card('silent', say('Card ending in 0119', 'بطاقة تنتهي بـ 0119'), say('The bank doesn’t answer', 'لا يجيب البنك'))}
      ${card('lost', say('Card ending in 0341', 'بطاقة تنتهي بـ 0341'), say('Is charged, but the answer is lost', 'يُخصم منها، ثم تضيع الإجابة'))}
      <button>${say('Pay', 'ادفع')} ${amountOf(page)}</button>
    </form>
    <form method="post">
      <button class="second" name="choice" value="outlet">${say('Pay at an outlet', 'الدفع في منفذ')}</button>
      <button class="quiet" name="choice" value="cancelled">${say('Cancel', 'إلغاء')}</button>
    </form>`,
  );
}

export function pointsCheckout(page: PaymentPage): string {
  const say = textIn(page.language);
  return frame(
    page,
    `<form method="post">
      <h1>${say('Pay with your points', 'ادفع بنقاطك')}</h1>
      <p>${say('The amount is taken from the points of your wallet.', 'يُخصم المبلغ من نقاط محفظتك.')}</p>
      <button name="choice" value="paid">${say('Use my points', 'استخدم نقاطي')}</button>
      <button class="quiet" name="choice" value="cancelled">${say('Cancel', 'إلغاء')}</button>
    </form>`,
  );
}

/** The number with which the bill is paid at a counter. */
export function outlet(page: PaymentPage, next: string): string {
  const say = textIn(page.language);
  return frame(
    page,
    `<h1>${say('Pay at any outlet within two days', 'ادفع في أي منفذ خلال يومين')}</h1>
    <p>${say('Tell them this number:', 'اذكر لهم هذا الرقم:')}</p>
    <div class="number">${page.reference}</div>
    <p>${say('Your club hears of the payment within the hour.', 'يصل إشعار الدفع إلى ناديك خلال ساعة.')}</p>
    <a class="button" href="${escape(next)}">${say('Back to the club', 'العودة إلى النادي')}</a>`,
  );
}

/** The page looks again once the member has had time to confirm. */
export function phoneRequest(page: PaymentPage, wait: number): string {
  const say = textIn(page.language);
  return frame(
    page,
    `<h1>${say('Look at your phone', 'انظر إلى هاتفك')}</h1>
    <p>${say('We have sent you a request. Confirm it with your PIN.', 'أرسلنا إليك طلبًا. أكّده برقمك السري.')}</p>
    <p>${say('Here it confirms itself in a few seconds.', 'هنا يُؤكَّد الطلب تلقائيًا خلال ثوانٍ.')}</p>`,
    `setTimeout(() => location.reload(), ${wait + 500});`,
  );
}

export function notice(page: PaymentPage): string {
  const say = textIn(page.language);
  if (isOpen(page) && page.isForOutlet) {
    const title = say('We wait for your payment at an outlet', 'ننتظر دفعتك في أحد المنافذ');
    return frame(page, `<h1>${title}</h1><div class="number">${page.reference}</div>`, '');
  }
  const isPaid = !isOpen(page);
  const body = isPaid
    ? `<h1>${say('This bill is paid', 'هذه الفاتورة مدفوعة')}</h1>
      <p>${say('There is nothing left to do here.', 'لا يلزمك شيء آخر هنا.')}</p>`
    : `<h1>${say('The payment was not made', 'لم تتم عملية الدفع')}</h1>
      <p>${say('You can go back and try again.', 'يمكنك العودة والمحاولة مرة أخرى.')}</p>`;
  const end = `${page.returnUrl}?${isPaid ? 'message=success' : 'errors=true'}&payment=${page.id}`;
  return frame(
    page,
    body,
    page.returnUrl && `setTimeout(() => location.replace(${JSON.stringify(end)}), 1500);`,
  );
}
