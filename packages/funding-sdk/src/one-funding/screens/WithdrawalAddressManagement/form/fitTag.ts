/** Where money goes on chains that tell an exchange's customers apart by a tag, or memo. */
export interface TaggedAddress {
  address: string;
  tag: string;
}

/**
 * The tag that stands beside `address` once that has taken the place of another. With the tag of a code,
 * any address but the code's would send the money to a stranger; a typed one is the customer's.
 */
export function fitTag(tag: string, address: string, code: TaggedAddress): string {
  if (address === code.address) return tag || code.tag;
  return tag === code.tag ? '' : tag;
}
