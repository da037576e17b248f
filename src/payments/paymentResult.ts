/** What the page of a payment provider tells by the address that it leads to. */
export type PaymentResult =
  | { outcome: 'paid' }
  | { outcome: 'refused'; message: string }
  /** The member confirms on the phone, and the club hears of it later. */
  | { outcome: 'waiting' }
  /** The member has a number with which to pay at an outlet; nothing is paid yet. */
  | { outcome: 'later' };

/** The names and values of an address; none of what is no address. */
export function queryOf(address: string): URLSearchParams {
  try {
    return new URL(address).searchParams;
  } catch {
    return new URLSearchParams();
  }
}

const PAID: PaymentResult = { outcome: 'paid' };
const LATER: PaymentResult = { outcome: 'later' };
const refused = (message: string | null): PaymentResult => ({
  outcome: 'refused',
  message: message ?? '',
});

const isForOutlet = (query: URLSearchParams) => query.get('paymentMethod') === 'PayAtFawry';

/** Whether the address has the value under the name, wherever it stands; "2000" isn't "200". */
const says = (address: string, name: string, value: string) =>
  new RegExp(`\\b${name}=${value}(?![^&#])`).test(address);

/** Each provider has its own way to say how a payment went; most addresses say nothing of it. */
export function readPaymentResult(address: string): PaymentResult | undefined {
  const query = queryOf(address);
  if (query.has('success')) {
    return query.get('success') === 'true' ? PAID : refused(query.get('data.message'));
  }
  if (address.includes('type=ChargeResponse')) {
    if (isForOutlet(query)) return LATER;
    return says(address, 'statusCode', '200') ? PAID : refused('');
  }
  if (address.includes('PointsIframeStatus')) {
    return says(address, 'PointsIframeStatus', 'success') ? PAID : refused(query.get('message'));
  }
  return address.includes('Mpesa') ? { outcome: 'waiting' } : undefined;
}

/** The same for a charge that the card provider tells more of. */
export function readChargeResult(address: string): PaymentResult | undefined {
  const query = queryOf(address);
  if (isForOutlet(query)) return LATER;
  const isPaid = query.get('orderStatus') === 'PAID' || query.get('statusCode') === '200';
  if (query.has('merchantRefNumber') && isPaid) return PAID;
  const description = query.get('statusDescription');
  return description ? refused(description) : undefined;
}
