import type { AreaRoutes } from '../../http';
import { termsPage, type Terms } from '../trips/terms';

const TERMS: Record<string, Terms> = {
  EN: [
    'Camps',
    'A place is yours once it is paid. Unpaid reservations are given to others after 24 hours.',
    'Until 14 days before the camp you get everything back, later half of it.',
    'Tell us of every allergy and medicine. Our doctor calls the emergency contact before the hospital.',
    'The attendance code is read at the bus, when the children leave and when they return.',
  ],
  AR: [
    'المعسكرات',
    'يُؤكَّد الحجز بعد الدفع، ويُتاح المكان لغيرك بعد 24 ساعة دون دفع.',
    'يُرد المبلغ كاملًا حتى 14 يومًا قبل المعسكر، ونصفه بعد ذلك.',
    'أخبرنا بأي حساسية أو دواء. يتصل طبيبنا برقم الطوارئ قبل المستشفى.',
    'يُقرأ رمز الحضور عند الحافلة في الذهاب والعودة.',
  ],
};

/** The terms of camps, as a page that every web view can draw in place of the document. */
export const terms: AreaRoutes = ({ content }) => {
  for (const [language, text] of Object.entries(TERMS)) {
    content.get(`/UploadedImages/Camps/T&C/${language}.pdf`, (_request, response) => {
      response.send(termsPage(text, language));
    });
  }
};
