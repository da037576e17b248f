/** What a payment page tells by the address that it leads to; most addresses say nothing. */
export interface PaymentResult {
  /** `waiting`: the member confirms on the phone, and the club hears of it later. */
  outcome?: 'paid' | 'refused' | 'waiting';
  /** Why it was refused, in the provider's words, if it has any. */
  reason: string;
  /** The member has chosen to pay at an outlet; if it is paid there already, the outcome says so too. */
  isForOutlet: boolean;
  /** What the member tells there. Nobody at an outlet knows the club's own reference. */
  outletNumber?: string;
  /** What was to be paid, as the club names it. */
  reference?: string;
}

/** The provider's last pages: what comes after them is of no use in the app. */
export const isLastPage = (address: string) =>
  ['.pdf', '?message=success', '?errors=true'].some(mark => address.includes(mark));

/** One sign among those of an address: with `open`, nobody has paid yet, or nobody will any more. */
type Sign = { says: 'paid' | 'open' } | { says: 'refused'; reason: string } | undefined;

const PAID: Sign = { says: 'paid' };
const OPEN: Sign = { says: 'open' };
const refused = (reason?: string): Sign => ({ says: 'refused', reason: reason ?? '' });

type Query = URLSearchParams;

/** The last value counts where a name stands twice. */
const valueOf = (query: Query, name: string) => query.getAll(name).at(-1);

const sign = (query: Query, name: string, paid: string, reason: string): Sign => {
  const values = query.getAll(name);
  if (!values.length) return undefined;
  return values.every(value => value === paid) ? PAID : refused(valueOf(query, reason));
};

/** An order is known by its reference; without one, its state is nobody's. */
function signOfOrder(query: Query): Sign {
  const status = valueOf(query, 'orderStatus');
  if (!status || !valueOf(query, 'merchantRefNumber')) return undefined;
  return status === 'PAID' ? PAID : OPEN;
}

const signOfCode = (query: Query) => sign(query, 'statusCode', '200', 'statusDescription');
const refusalByCode = (query: Query): Sign => {
  const code = valueOf(query, 'statusCode') && signOfCode(query);
  return code && code.says === 'refused' ? code : undefined;
};

/** What the code of a charge means on each page; all other signs mean the same everywhere. */
const CHARGES = {
  /** The page of the club's ERP, with any provider. */
  erp: query =>
    valueOf(query, 'type') === 'ChargeResponse' ? (signOfCode(query) ?? refused()) : undefined,
  prime: query => {
    const code = valueOf(query, 'statusCode');
    if (code === '200' && valueOf(query, 'merchantRefNumber')) return PAID;
    // Paid orders come with a description too.
    if (!code && signOfOrder(query) === PAID) return undefined;
    const description = valueOf(query, 'statusDescription');
    return description ? refused(description) : undefined;
  },
  /** An accepted charge isn't paid yet here: the order says when it is. */
  instalment: refusalByCode,
  tickets: refusalByCode,
  /** Pages for cards only have no such code. */
  card: () => undefined,
} satisfies Record<string, (query: Query) => Sign>;

/** The names and values of an address; none of one that can't be read. */
function queryOf(address: string): Query {
  try {
    const { search, searchParams } = new URL(address);
    decodeURIComponent(search);
    return searchParams;
  } catch {
    return new URLSearchParams();
  }
}

/** Paid is only what every sign calls so: a single refusal, or an order that is still open, outweighs them. */
export function readPaymentResult(address: string, page: keyof typeof CHARGES): PaymentResult {
  const query = queryOf(address);
  const isForOutlet = valueOf(query, 'paymentMethod') === 'PayAtFawry';
  const order = signOfOrder(query);
  const signs = [
    sign(query, 'success', 'true', 'data.message'),
    sign(query, 'PointsIframeStatus', 'success', 'message'),
    order,
    CHARGES[page](query),
    // Even where a page isn't told by the code, nothing is paid against it.
    refusalByCode(query) && OPEN,
  ].filter(found => !!found);

  const refusal = signs.find(found => found.says === 'refused');
  const isPaid = signs.length > 0 && signs.every(found => found.says === 'paid');
  const told = {
    reason: refusal?.reason ?? '',
    isForOutlet,
    outletNumber: valueOf(query, 'referenceNumber') || undefined,
    reference: valueOf(query, 'merchantRefNumber') || undefined,
  };
  if (refusal) return { ...told, outcome: 'refused' };
  // For an outlet, an accepted charge is no more than a number to pay with.
  if (isPaid && (!isForOutlet || order)) return { ...told, outcome: 'paid' };
  return address.includes('Mpesa') ? { ...told, outcome: 'waiting' } : told;
}
