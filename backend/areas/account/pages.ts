import type { AreaRoutes } from '../../http';

const page = (title: string, body: string) => `<!doctype html>
<html lang="en">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${title}</title>
<style>
  body { margin: 0; padding: 32px 24px; font: 16px/1.5 'Open Sans', system-ui, sans-serif; color: #141414; background: #f7f7f7; }
  main { max-width: 440px; margin: 0 auto; padding: 24px; border-radius: 16px; background: #fff; }
  h1 { font-size: 22px; }
  label { display: block; margin: 16px 0 4px; font-size: 14px; color: #656565; }
  input { width: 100%; box-sizing: border-box; padding: 12px; font: inherit; border: 1px solid #d9d9d9; border-radius: 8px; }
  button { width: 100%; margin-top: 24px; padding: 14px; font: inherit; font-weight: 700; border: 0; border-radius: 24px; background: #fdd72f; }
</style>
<main><h1>${title}</h1>${body}</main>
</html>`;

/** Pages of the club's website that the app opens. */
export const pages: AreaRoutes = ({ pages: site }, club) => {
  site.get('/kyc', (_request, response) => {
    response.send(
      page(
        'Confirm who you are',
        `<p>With your national id we can give you full access to the club.</p>
        <form method="post">
          <label for="member">Membership number</label><input id="member" name="member" required>
          <label for="id">National id</label><input id="id" name="id" inputmode="numeric" required>
          <button>Send</button>
        </form>`,
      ),
    );
  });

  site.post('/kyc', (request, response) => {
    const person = club().person(String(request.body.member));
    if (person) Object.assign(person, { kycFilled: true, kycStatus: 'Posted' });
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
              <label for="phone">Phone number</label><input id="phone" name="phone" inputmode="tel" required>
              <button>Request deletion</button>
            </form>`,
          ),
    );
  });

  site.post('/dashboard/userDeleteRequest', (_request, response) => {
    response.redirect(303, 'userDeleteRequest?success=true');
  });
};
