import type { AreaRoutes } from '../../http';

export type Terms = [title: string, ...paragraphs: string[]];

const DAY_TRIPS: Record<string, Terms> = {
  EN: [
    'Day trips',
    'A place is yours once it is paid. Unpaid reservations are given to others after 24 hours.',
    'You can cancel until three days before the trip and get everything back.',
    'Children travel with an adult of their own group. Please be at the bus 15 minutes early.',
  ],
  AR: [
    'رحلات اليوم الواحد',
    'يُؤكَّد الحجز بعد الدفع، ويُتاح المكان لغيرك بعد 24 ساعة دون دفع.',
    'يمكنك الإلغاء حتى ثلاثة أيام قبل الرحلة واسترداد المبلغ كاملًا.',
    'يسافر الأطفال برفقة شخص بالغ. يرجى الحضور إلى الحافلة قبل الموعد بربع ساعة.',
  ],
};

const STAYS: Record<string, Terms> = {
  EN: [
    'Trips with a stay',
    'Rooms are yours once they are paid. Unpaid reservations are given to others after 24 hours.',
    'Until 14 days before departure you get everything back, later half of it.',
    'Every guest shows an identity card at the hotel, children a birth certificate.',
  ],
  AR: [
    'الرحلات مع الإقامة',
    'يُؤكَّد حجز الغرف بعد الدفع، وتُتاح لغيرك بعد 24 ساعة دون دفع.',
    'يُرد المبلغ كاملًا حتى 14 يومًا قبل السفر، ونصفه بعد ذلك.',
    'يقدم كل ضيف بطاقة الهوية عند الوصول إلى الفندق، والأطفال شهادة الميلاد.',
  ],
};

/** Terms as a page in one language. */
export const termsPage = ([title, ...paragraphs]: Terms, language: string) => `<!doctype html>
<html lang="${language.toLowerCase()}" dir="${language === 'AR' ? 'rtl' : 'ltr'}">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${title}</title>
<style>
  body { margin: 0; padding: 24px; font: 16px/1.6 'Open Sans', system-ui, sans-serif; color: #141414; background: #fff; }
  h1 { font-size: 20px; }
</style>
<h1>${title}</h1>
${paragraphs.map(text => `<p>${text}</p>`).join('\n')}
</html>`;

/** The terms of trips, where the content host keeps them. */
export const terms: AreaRoutes = ({ content }) => {
  const pages: [path: string, terms: Terms, language: string][] = [
    ['/UploadedImages/Travel/T&C/Dayuse/AR.html', DAY_TRIPS.AR, 'AR'],
    ['/UploadedImages/Travel/Dayuse/T&C/EN.html', DAY_TRIPS.EN, 'EN'],
    ['/UploadedImages/Travel/Accomodation/T&C/AR.html', STAYS.AR, 'AR'],
    ['/UploadedImages/Travel/Accomodation/T&C/EN.html', STAYS.EN, 'EN'],
  ];
  for (const [path, text, language] of pages) {
    content.get(path, (_request, response) => void response.send(termsPage(text, language)));
  }
};
