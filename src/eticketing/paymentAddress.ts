/** What an address of the payment page tells; most tell nothing. */
export interface PaymentReport {
  /** The payment was refused, with the provider's reason or none. */
  refusal?: string;
  /** The member pays at an outlet. */
  isForLater: boolean;
  isPaid: boolean;
  /** Of a paid reference to tickets, whose visitors are named now. */
  paidRequestId?: string;
  /** The page is of no use to the member. */
  isUnwanted: boolean;
}

const UNWANTED = ['.pdf', '?message=success', '?errors=true'];
const TICKETS = 'ETicketing_Ticket';

/** The parameters by name; the last of a name counts. Fails on what is no valid address. */
function parametersOf(address: string): Map<string, string> {
  const query = address.replace(/#.*$/, '').split('?').slice(1).join('?');
  // Escaped separators stay escaped, so that they separate nothing.
  return new Map(
    decodeURI(query)
      .split('&')
      .map(pair => {
        const [name, ...value] = pair.split('=');
        return [name, value.join('=')];
      }),
  );
}

export function readPaymentAddress(address: string): PaymentReport | undefined {
  let parameters;
  try {
    parameters = parametersOf(address);
  } catch {
    return undefined;
  }
  const statusCode = parameters.get('statusCode');
  const isRefused = !!statusCode && statusCode !== '200';
  const reference = parameters.get('orderStatus') === 'PAID' && parameters.get('merchantRefNumber');
  const isForTickets = !!reference && reference.includes(TICKETS);
  return {
    refusal: isRefused ? (parameters.get('statusDescription') ?? '') : undefined,
    isForLater: !isRefused && parameters.get('paymentMethod') === 'PayAtFawry',
    isPaid: !!reference || address.includes('&success=true'),
    paidRequestId: isForTickets ? (reference.split('_')[2] ?? '') : undefined,
    isUnwanted: UNWANTED.some(mark => address.includes(mark)),
  };
}
