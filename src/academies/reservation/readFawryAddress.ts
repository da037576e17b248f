/** The names and values of an address; of one that can't be read there are none. */
function queryOf(address: string): URLSearchParams {
  try {
    // Escaped separators stay escaped: an address within the address settles nothing.
    const readable = decodeURI(address);
    return new URLSearchParams(readable.slice(readable.indexOf('?') + 1));
  } catch {
    return new URLSearchParams();
  }
}

/** What the payment page tells by the address that it leads to. */
export function readFawryAddress(address: string) {
  const query = queryOf(address);
  const merchantNumber = query.get('merchantRefNumber');
  return {
    isPaid: query.get('orderStatus') === 'PAID' && !!merchantNumber,
    /** The member has chosen to pay at a counter. */
    isForOutlet: query.get('paymentMethod') === 'PayAtFawry',
    /** What the member tells there: the provider's own number, where it gives one. */
    number: query.get('referenceNumber') ?? merchantNumber,
  };
}
