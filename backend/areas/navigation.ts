import type { AreaRoutes } from '../http';
import { page } from '../page';

/** The terms of the day tickets, as the content host keeps them. */
const TICKET_TERMS: Record<string, string> = {
  'EN.txt':
    '<p><strong>Day tickets</strong></p><p>A ticket is valid on its day, at the branch for which it was bought. Guests show it at the gate together with an identity card.</p><p>You can return a ticket until the evening before. Children under four need none.</p>',
  'AR.txt':
    '<p dir="rtl"><strong>تذاكر اليوم الواحد</strong></p><p dir="rtl">التذكرة صالحة في يومها وفي الفرع الذي تم شراؤها له. يقدمها الضيف عند البوابة مع بطاقة الهوية.</p><p dir="rtl">يمكن رد التذكرة حتى مساء اليوم السابق، ولا يحتاج الأطفال دون الرابعة إلى تذكرة.</p>',
};

const LEAD_TERMS: Record<string, string> = {
  'EN.html': page(
    'Signing in without a membership',
    '<p>We keep your name and mobile number so that the club can call you about joining. Nobody outside Tavrosa gets them.</p><p>You can have them deleted at any time: write to us in the chat, or ask at the front desk of a branch.</p>',
  ),
  'AR.html': page(
    'الدخول بدون عضوية',
    '<div dir="rtl"><p>نحتفظ باسمك ورقم موبايلك حتى يتمكن النادي من الاتصال بك بشأن الانضمام، ولا نشاركهما مع أي جهة خارج تافروسا.</p><p>يمكنك طلب حذفهما في أي وقت عبر الدردشة أو من مكتب الاستقبال في أي فرع.</p></div>',
  ),
};

export const navigation: AreaRoutes = ({ content, pages }) => {
  content.get('/uploadedimages/LEADS/T&C/:file', (request, response, next) => {
    const { file } = request.params;
    if (Object.hasOwn(LEAD_TERMS, file)) response.send(LEAD_TERMS[file]);
    else next();
  });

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
