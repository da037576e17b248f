import type { AreaRoutes } from '../../http';
import { page } from '../../page';

/** What a limited member gains by filling in the form. */
const DAYS_MORE = 30;

/** Pages of the club's website that the app opens. They aren't told its language, and so speak both. */
export const pages: AreaRoutes = ({ pages: site }, club) => {
  site.get('/kyc', (request, response) => {
    const [member = ''] = /^\w+$/.exec(String(request.query.member ?? '')) ?? [];
    response.send(
      page(
        'Confirm who you are · تأكيد هويتك',
        `<p>With your national id we can give you full access to the club.</p>
        <p lang="ar" dir="rtl">برقمك القومي يمكننا منحك كل خدمات النادي.</p>
        <form method="post">
          <label for="member">Membership number · رقم العضوية</label><input id="member" name="member" value="${member}" required>
          <label for="id">National id · الرقم القومي</label><input id="id" name="id" inputmode="numeric" required>
          <button>Send · إرسال</button>
        </form>`,
      ),
    );
  });

  site.post('/kyc', (request, response) => {
    const person = club().person(String(request.body.member));
    if (person?.accessLevel === 'limited' && !person.kycFilled) {
      const remainingDays = (person.remainingDays ?? 0) + DAYS_MORE;
      Object.assign(person, { kycFilled: true, kycStatus: 'Posted', remainingDays });
    }
    response.send(
      page(
        'Thank you · شكرًا لك',
        `<p>We look at your data and tell you within two days.</p>
        <p lang="ar" dir="rtl">سنراجع بياناتك ونرد عليك خلال يومين.</p>`,
      ),
    );
  });

  site.get('/dashboard/userDeleteRequest', (request, response) => {
    response.send(
      request.query.success === 'true'
        ? page(
            'We have your request · وصلنا طلبك',
            `<p>Your account will be deleted within 14 days.</p>
            <p lang="ar" dir="rtl">سيُحذف حسابك خلال 14 يومًا.</p>`,
          )
        : page(
            'Delete account · حذف الحساب',
            `<p>Bookings, points and vouchers of the account are lost. The membership itself stays.</p>
            <p lang="ar" dir="rtl">ستفقد حجوزات الحساب ونقاطه وقسائمه، وتبقى العضوية نفسها سارية.</p>
            <form method="post">
              <label for="member">Membership number · رقم العضوية</label><input id="member" name="member" required>
              <label for="phone">Mobile number · رقم الموبايل</label><input id="phone" name="phone" inputmode="tel" required>
              <button>Send · إرسال</button>
            </form>`,
          ),
    );
  });

  site.post('/dashboard/userDeleteRequest', (_request, response) => {
    response.redirect(303, 'userDeleteRequest?success=true');
  });
};
