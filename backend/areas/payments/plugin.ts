import { Refusal, type AreaRoutes } from '../../http';
import { billFor, signatureOf, transactionOf } from './orders';
import { notice } from './pageLayout';
import { pageOf, paymentPage } from './pages';

/** The ERP's id of payments through the plug-in. */
const PLUGIN = 6;

/** Sends the app's charge request to the provider, which leads on from there. */
const SCRIPT = `
  window.FawryPay = {
    checkout(request) {
      const form = document.createElement('form');
      form.method = 'post';
      form.action = new URL('charge', ADDRESS);
      const field = document.createElement('input');
      field.name = 'request';
      field.value = JSON.stringify(request);
      form.hidden = true;
      form.append(field);
      document.body.append(form);
      form.submit();
    },
  };`;

const LOGO = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 200 56">
  <path d="M4 40a24 24 0 0 1 48 0z" fill="#ffcf5c"/>
  <text x="64" y="39" font-family="Open Sans, sans-serif" font-size="24" font-weight="700" fill="#fff">Fawry</text>
</svg>`;

/** The provider's plug-in, which the app puts into a page of its own. */
export const plugin: AreaRoutes = ({ pages: site }, club) => {
  site.get('/fawry/plugin.js', (request, response) => {
    const address = `${request.protocol}://${request.get('host')}${request.baseUrl}/fawry/`;
    response.type('js').send(SCRIPT.replace('ADDRESS', JSON.stringify(address)));
  });

  site.get('/fawry/logo.svg', (_request, response) => {
    response.type('svg').send(LOGO);
  });

  site.post('/fawry/charge', (request, response) => {
    const charge = JSON.parse(String(request.body.request));
    const transaction = transactionOf(club(), String(charge.merchantRefNum).split('_')[0]);
    const isRight =
      transaction &&
      charge.signature === signatureOf(transaction) &&
      charge.chargeItems[0].price === transaction.amount;
    if (!isRight) throw new Refusal(400, { code: 9901, message: 'The charge is not signed' });
    const page = { ...billFor(club(), transaction), method: PLUGIN, returnUrl: charge.returnUrl };
    response.redirect(303, paymentPage(request, club(), page));
  });

  site.get('/fawry/return', (request, response) => {
    const page = pageOf(club(), String(request.query.payment));
    response.send(notice({ ...page, returnUrl: undefined }));
  });
};
