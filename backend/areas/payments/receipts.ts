import { Refusal, requireServiceToken, type AreaRoutes } from '../../http';
import { page } from '../../page';
import { createPayments, METHODS, SYSTEMS, type Payment } from './history';
import { qrCodePng } from './qrCode';

/** Cash leaves a paper receipt only. */
const hasReceipt = ({ method }: Payment) => METHODS.some(({ id }) => id === method);

const systemOf = ({ system }: Payment) => SYSTEMS.find(({ code }) => code === system)!;
const methodOf = ({ method }: Payment) => METHODS.find(({ id }) => id === method);

/** The history of payments, and their electronic receipts. */
export const receipts: AreaRoutes = ({ tv, pages: site }, club) => {
  const find = (id: unknown): Payment => {
    const payment = club()
      .part(createPayments)
      .find(each => each.id === Number(id));
    if (!payment || !hasReceipt(payment)) {
      throw new Refusal(404, { code: 404, message: 'There is no receipt for this payment.' });
    }
    return payment;
  };

  tv.get('/Payment/GetMemberPayments', (request, response) => {
    requireServiceToken(club(), request);
    const { fileNumber, transactionSystem, paymentMethod } = request.query;
    // The service isn't told the language, but the club knows the member's.
    const language = club().person(String(fileNumber))?.appLanguage === 'ar' ? 1 : 0;
    const payments = club()
      .part(createPayments)
      .filter(
        payment =>
          payment.owner === fileNumber &&
          (!transactionSystem || systemOf(payment).id === Number(transactionSystem)) &&
          (!paymentMethod || payment.method === Number(paymentMethod)),
      );
    response.json(
      payments.map(payment => ({
        transactionRequestId: payment.id,
        paidOn: payment.paidOn,
        amount: payment.amount,
        paymentMethod: [methodOf(payment)?.nameEn ?? 'Cash', methodOf(payment)?.nameAr ?? 'نقدًا'][
          language
        ],
        transactionSystem: payment.system,
        transactionSystemId: systemOf(payment).id,
        description: Array.isArray(payment.description)
          ? payment.description[language]
          : payment.description,
        hasEReceipt: hasReceipt(payment),
        etaDocumentUUID: payment.system === 'Renewal' ? `ETA-${payment.id}` : undefined,
      })),
    );
  });

  tv.get('/Payment/Lookup/GetTransactionSystems', (request, response) => {
    requireServiceToken(club(), request);
    response.json(SYSTEMS);
  });
  tv.get('/Payment/Lookup/GetPaymentMethods', (request, response) => {
    requireServiceToken(club(), request);
    response.json(METHODS);
  });

  tv.get('/Payment/EReciept/GenerateQrCodeFromTransactionRequestId', (request, response) => {
    requireServiceToken(club(), request);
    const { id } = find(request.query.TransactionRequestId);
    const qrCode = `${request.protocol}://${request.get('host')}/pages/receipt/${id}`;
    response.json({ qrCode, qrCodeImageBase64: qrCodePng(qrCode).toString('base64') });
  });

  site.get('/receipt/:id', (request, response) => {
    const payment = find(request.params.id);
    const rows = [
      ['Receipt', payment.id],
      ['For', systemOf(payment).nameEn],
      ['Paid on', payment.paidOn.slice(0, 10)],
      ['Paid with', methodOf(payment)?.nameEn],
      ['Amount', payment.amount.toFixed(2)],
    ];
    response.send(
      page('Your receipt', rows.map(([name, value]) => `<p>${name}: <b>${value}</b></p>`).join('')),
    );
  });
};
