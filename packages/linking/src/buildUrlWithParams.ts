/**
 * Cuts at the first separator only, so "next=/p?q=1" gives "next" and "/p?q=1"; without a
 * separator the second part is empty.
 */
function splitAtFirst(text: string, separator: string): [string, string] {
  const place = text.indexOf(separator);
  return place === -1 ? [text, ''] : [text.slice(0, place), text.slice(place + 1)];
}

function decode(text: string): string {
  try {
    return decodeURIComponent(text);
  } catch {
    return text;
  }
}

/** Merges parameters into an address's query. One that is there already keeps its place. */
export function buildUrlWithParams(
  url: string,
  params: Readonly<Record<string, string | number | boolean>>,
): string {
  // The fragment comes off first, so a "?" inside it isn't taken for a query.
  const [address, fragment] = splitAtFirst(url, '#');
  const [base, query] = splitAtFirst(address, '?');
  const present = query
    .split('&')
    .map((pair) => splitAtFirst(pair, '='))
    .filter(([name]) => name !== '')
    .map(([name, value]) => [decode(name), decode(value)] as const);
  // A Map keeps a name's first place but its last value, so a name repeated in the query comes out
  // once.
  const pairs = [...new Map([...present, ...Object.entries(params)])]
    .map(([name, value]) => `${encodeURIComponent(name)}=${encodeURIComponent(value)}`)
    .join('&');
  return base + (pairs && `?${pairs}`) + (fragment && `#${fragment}`);
}
