import { FEES } from '../payments/renewals';
import { button, row, ways, widget, type Row, type Writer } from './layout';

/** Tells the member that a renewal is due, or for how long the membership is paid. */
export function membership(writer: Writer): Row[] {
  const { country, say, figure, isRenewalDue } = writer;
  const year = new Date().getFullYear();
  if (!isRenewalDue) {
    return ways(writer, [
      [
        [`Member until 31 December ${year}`, `عضويتك سارية حتى 31 ديسمبر ${year}`],
        'renewal',
        'renewalScreen',
      ],
    ]);
  }
  const isKenya = country === 'KE';
  return [
    row(
      9,
      widget('HORIZONTAL_WIDGET', {
        colorPalette: 'PRIMARY',
        imageURL: figure(isKenya ? 'paid-by-phone' : 'card-renewal'),
        title: isKenya
          ? say('Renew with M-Pesa', 'جدّد عبر إم-بيسا')
          : say('Your renewal is due', 'حان موعد تجديد عضويتك'),
        description: say(
          `Stay a member in ${year}. It takes two minutes.`,
          `واصل عضويتك في ${year}. لن يستغرق الأمر سوى دقيقتين.`,
        ),
        isFullButton: true,
        ...button(say('Renew now', 'جدّد الآن'), 'renewalScreen'),
      }),
    ),
  ];
}

const write = (amount: number) =>
  amount.toLocaleString('en', { minimumFractionDigits: amount % 1 && 2 });

/** What a year costs, for whoever thinks of joining. */
export function price({ country, say, figure }: Writer): Row {
  const { main, spouse, child } = FEES[country];
  const isKenya = country === 'KE';
  return row(
    9,
    widget('HORIZONTAL_WIDGET', {
      colorPalette: 'SURFACE',
      imageURL: figure('friends'),
      title: say(
        `A year for ${isKenya ? 'KES' : 'EGP'} ${write(main)}`,
        `سنة كاملة مقابل ${write(main)} ${isKenya ? 'شلن كيني' : 'جنيه'}`,
      ),
      description: say(
        `Your spouse joins for ${write(spouse)}, each child for ${write(child)}.`,
        `وتضيف الزوج أو الزوجة مقابل ${write(spouse)} وكل طفل مقابل ${write(child)}.`,
      ),
      isFullButton: true,
      ...button(say('Become a member', 'انضم إلينا'), 'contactUs'),
    }),
  );
}
