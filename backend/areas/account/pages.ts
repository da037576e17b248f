import type { AreaRoutes } from '../../http';
import { page } from '../../page';

/** What a limited member gains by filling in the form. */
const DAYS_MORE = 30;

/** Pages of the club's website that the app opens. */
export const pages: AreaRoutes = ({ pages: site }, club) => {
  site.get('/kyc', (request, response) => {
    const [member = ''] = /^\w+$/.exec(String(request.query.member ?? '')) ?? [];
    response.send(
      page(
        'Confirm who you are',
        `<p>With your national id we can give you full access to the club.</p>
        <form method="post">
          <label for="member">Membership number</label><input id="member" name="member" value="${member}" required>
          <label for="id">National id</label><input id="id" name="id" inputmode="numeric" required>
          <button>Send</button>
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
    response.send(page('Thank you', '<p>We look at your data and tell you within two days.</p>'));
  });

  site.get('/dashboard/userDeleteRequest', (request, response) => {
    response.send(
      request.query.success === 'true'
        ? page('We have your request', '<p>Your account will be deleted within 14 days.</p>')
        : page(
            'Delete your account',
            `<p>Bookings, points and vouchers of the account are lost. The membership itself stays.</p>
            <form method="post">
              <label for="member">Membership number</label><input id="member" name="member" required>
              <label for="phone">Mobile number</label><input id="phone" name="phone" inputmode="tel" required>
              <button>Request deletion</button>
            </form>`,
          ),
    );
  });

  site.post('/dashboard/userDeleteRequest', (_request, response) => {
    response.redirect(303, 'userDeleteRequest?success=true');
  });
};
