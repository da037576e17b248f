/** The names and values of an address's query; a name that comes twice keeps its last value. */
function queryOf(address: string): Map<string, string> {
  const text = decodeURI(address);
  const start = text.indexOf('?');
  if (start === -1) return new Map();
  return new Map(
    text
      .slice(start + 1)
      .split('&')
      .map(pair => pair.split('='))
      .map(([name, value = '']) => [name, value]),
  );
}

/** What the wheel's page reports by the addresses that it goes to. */
export function wheelResult(address: string): 'won' | 'renew' | 'refused' | undefined {
  let query: Map<string, string>;
  try {
    query = queryOf(address);
  } catch {
    return undefined; // No valid address.
  }
  if (query.get('success') === 'true') return 'won';
  if (query.get('success') !== 'false') return undefined;
  return query.get('reason') === 'HAS_RENEWAL' ? 'renew' : 'refused';
}
