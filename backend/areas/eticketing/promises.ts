import type { Promises } from '../../http';

const ENVELOPE = 'code# reason?';

const TICKET = `ticketId# visitorName visitorMobileNumber visitorNationalId generationDate? ticketDate
  ticketPrice#? numberOfConsumedUnits#? isPaidByUnits ticketTypeDescriptionAr? ticketTypeDescriptionEn?`;

/** The count of tickets may be missing, their list then stands for it. */
const REQUEST = `id# statusId# statusArabic statusEnglish creationDate ticketDate numberOfTickets?
  requestTickets ${TICKET} ticketPriceUnits isPaidByPoints`;

const inEnvelope = (answers: Record<string, string>) =>
  Object.fromEntries(
    Object.entries(answers).map(([route, promise]) => [route, `${ENVELOPE} ${promise}`]),
  );

export const eticketingPromises: Promises = {
  tv: inEnvelope({
    'GET /eticketing/ticket/price': `isSpecialEvent spcialEventDate weekDayId unitsNumber ticketPrice
      ticketPriceId`,
    'GET /eticketing/bundle/all':
      'bundleId bundlePrice? bundleNameArabic bundleNameEnglish imageLink?',
    'GET /eticketing/bundle/:fileNumber/balance/total': `totalBalance#? availableBalace#
      membershipNumber? totalConsumedBalace#? firstExpiryDate? lastExpiryDate?`,
    'GET /eticketing/bundle/:fileNumber/balance/details': `balancDetails expiryDate? noOfUnits#?
      noOfConsumedUnits#? remainigUnits#?`,
    'POST /eticketing/Bundle/CheckoutBundle': '',
    'GET /eticketing/Ticket/:fileNumber/requests/:type': REQUEST,
    'GET /eticketing/Ticket/GetUnUsedTickets': `requests count#? ${REQUEST}`,
    'GET /eticketing/Ticket/request/:id/Tickets': TICKET,
    'POST /eticketing/Ticket/CreateReservation': 'ticketRequestId created',
    'POST /eticketing/Ticket/CheckoutTicket': '',
    'POST /eticketing/Ticket/EditReservation': '',
    'POST /eticketing/Ticket/CancelReservation': '',
    'POST /eticketing/Ticket/AssignVisitor': '',
    'POST /eticketing/Ticket/request/AssignVisitors': '',
    'GET /eticketing/Ticket/:id/qr': 'qrImage',
  }),
};
