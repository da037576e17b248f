import path from 'node:path';

import type { Request } from 'express';

import type { AreaRoutes } from '../../http';
import { page } from '../../page';

export const rulesAddress = (request: Request) =>
  `${request.protocol}://${request.get('host')}/pages/sports/rules`;

const TERMS = page(
  'Terms of the academies',
  `<p>A season lasts from September to June. Trainings that the club cancels are made up for, those that a player misses are not.</p>
  <p>Players bring a medical report that is not older than a year, and train in the club’s shirt.</p>`,
);

const TERMS_IN_ARABIC = page(
  'شروط الأكاديميات',
  `<div dir="rtl"><p>يمتد الموسم من سبتمبر إلى يونيو. يعوض النادي التدريبات التي يلغيها، ولا يعوض التدريبات التي يتغيب عنها اللاعب.</p>
  <p>يحضر اللاعب تقريرًا طبيًا لم يمضِ عليه أكثر من عام، ويتدرب بقميص النادي.</p></div>`,
);

/** The documents of the sports tab, and the outside service that shows documents as pages. */
export const pages: AreaRoutes = ({ pages: router, content }) => {
  content.get('/uploadedimages/SRS/Videos/SRSVideo.mp4', (_request, response) => {
    response.sendFile(path.join(__dirname, '../../media/sports-intro.mp4'));
  });
  content.get('/uploadedimages/SRS/T&C/:language.html', (request, response) => {
    response.send(request.params.language === 'AR' ? TERMS_IN_ARABIC : TERMS);
  });

  router.get('/sports/rules', (_request, response) => {
    response.send(
      page(
        'Rules of the courts',
        `<ul>
          <li>Be there ten minutes before your game, with your membership card.</li>
          <li>Wear shoes with soles that leave no marks.</li>
          <li>Who comes fifteen minutes late leaves the court to others.</li>
          <li>Lights and balls are part of the price, rackets can be lent.</li>
        </ul>
        <p dir="rtl">يرجى الحضور قبل الموعد بعشر دقائق ومعك بطاقة العضوية، وارتداء حذاء رياضي مناسب. يُمنح الملعب لغيرك بعد تأخر ربع ساعة.</p>`,
      ),
    );
  });

  router.get('/viewer', (request, response) => {
    const address = URL.parse(String(request.query.url));
    if (!address?.protocol.startsWith('http')) {
      response.status(400).send(page('No document', ''));
      return;
    }
    const source = address.href.replaceAll('&', '&amp;').replaceAll('"', '&quot;');
    response.send(
      `<!doctype html><title>Document</title><style>body { margin: 0 } iframe { width: 100%; height: 100vh; border: 0 }</style><iframe src="${source}"></iframe>`,
    );
  });
};
