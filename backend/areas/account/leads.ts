import { Refusal, say, signedInLead, type AreaRoutes } from '../../http';
import { checkCode, sendCode, spendCode } from '../../sms';

/** What leads have won with the wheel, by phone number. */
const createPoints = () => new Map<string, number>();

export const leads: AreaRoutes = ({ main }, club) => {
  main.post('/leads/send-otp', (request, response) => {
    const phoneNumber = international(request.body.phoneNumber);
    if (!club().leads.some(lead => lead.phoneNumber === phoneNumber)) {
      throw new Refusal(404, {
        code: 'LEAD_NOT_EXIST',
        reason: 'LEAD_NOT_EXIST',
        message: say(request, 'We do not know this number yet.', 'هذا الرقم غير معروف لدينا بعد.'),
      });
    }
    sendCode(club(), phoneNumber, `lead ${phoneNumber}`, 4);
    response.json({ data: {} });
  });

  main.post('/leads/verifiy-otp', (request, response) => {
    const phoneNumber = international(request.body.phoneNumber);
    const purpose = `lead ${phoneNumber}`;
    checkCode(club(), request, { purpose, code: request.body.otp });
    spendCode(club(), purpose);
    response.json({ data: { accessToken: club().issueToken('lead', phoneNumber) } });
  });

  main.get('/leads/me', (request, response) => {
    const { fullName, phoneNumber } = signedInLead(club(), request);
    const points = club().part(createPoints).get(phoneNumber) ?? 0;
    response.json({ data: { name: fullName, points } });
  });

  main.get('/leads/lead-wheels/:eventId', (request, response) => {
    signedInLead(club(), request);
    response.json({ data: { id: Number(request.params.eventId), type: 'LEAD' } });
  });

  main.get('/leads/lead-wheel-prizes/:eventId', (request, response) => {
    signedInLead(club(), request);
    response.json({ data: PRIZES });
  });

  main.get('/leads/lead-wheel-prize/:eventId', (request, response) => {
    const { phoneNumber } = signedInLead(club(), request);
    const points = club().part(createPoints);
    if (points.has(phoneNumber)) {
      throw new Refusal(409, {
        code: 'ALREADY_PLAYED',
        reason: 'ALREADY_PLAYED',
        message: say(request, 'You have had your turn.', 'لقد لعبت من قبل.'),
      });
    }
    const prize = PRIZES[phoneNumber.length % PRIZES.length];
    points.set(phoneNumber, Number(prize.value));
    response.json({ data: prize });
  });
};

/** Leads type their number without the country's code. */
const international = (phoneNumber: unknown) => `+2${String(phoneNumber)}`;

const PRIZES = [50, 100, 150, 200, 250, 500].map((points, index) => ({
  prizeId: index + 1,
  type: 'points',
  value: String(points),
  backgroundColor: index % 2 ? '#141414' : '#FDD72F',
  backgroundImageUrl: '',
  textImage: '',
  isActive: true,
  weight: 1,
}));
