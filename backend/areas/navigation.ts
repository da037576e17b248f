import type { AreaRoutes } from '../http';
import { page } from '../page';

/** The terms of the day tickets, as the content host keeps them. */
const TICKET_TERMS: Record<string, string> = {
  'EN.txt':
    '<p><strong>Day tickets</strong></p><p>A ticket is valid on its day, at the branch for which it was bought. Guests show it at the gate together with an identity card.</p><p>You can return a ticket until the evening before. Children under four need none.</p>',
  'AR.txt':
    '<p dir="rtl"><strong>تذاكر اليوم الواحد</strong></p><p dir="rtl">التذكرة صالحة في يومها وفي الفرع الذي تم شراؤها له. يقدمها الضيف عند البوابة مع بطاقة الهوية.</p><p dir="rtl">يمكن رد التذكرة حتى مساء اليوم السابق، ولا يحتاج الأطفال دون الرابعة إلى تذكرة.</p>',
};

export const navigation: AreaRoutes = ({ content, pages }) => {
  content.get('/UploadedImages/Marivel/T&C/:file', (request, response, next) => {
    const { file } = request.params;
    if (Object.hasOwn(TICKET_TERMS, file)) response.type('text').send(TICKET_TERMS[file]);
    else next();
  });

  // The app's page in a store, where an outdated version sends the member.
  pages.get('/store', (_request, response) => {
    response.send(
      page(
        'Tavrosa',
        '<p>On a phone this is the app’s page in the store, with the new version.</p>',
      ),
    );
  });
};
