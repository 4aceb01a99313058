export interface SetCookie {
  name: string;
  value: string;
  /** By lower-case name; true for those without a value. */
  attributes: Record<string, string | true>;
}

/** A comma also stands inside dates, but there no name follows it. */
const BETWEEN_COOKIES = /,\s*(?=[^\s;,=]+=)/;

function splitPair(text: string): [name: string, value: string | undefined] {
  const index = text.indexOf('=');
  return index < 0 ? [text, undefined] : [text.slice(0, index), text.slice(index + 1)];
}

/** Platforms join the cookies of an answer in one header. */
export const parseSetCookies = (header: string): SetCookie[] =>
  header.split(BETWEEN_COOKIES).flatMap((cookie) => {
    const [first = '', ...further] = cookie.split(';').map((part) => part.trim());
    const [name, value] = splitPair(first);
    if (!name || value === undefined) return [];
    const attributes = further.map((part) => {
      const [attribute, setting = true] = splitPair(part);
      return [attribute.toLowerCase(), setting] as const;
    });
    return [{ name, value, attributes: Object.fromEntries(attributes) }];
  });
