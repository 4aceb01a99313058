const shorten = (text: string, keptAtStart: number) =>
  `${text.slice(0, keptAtStart)}...${text.slice(-2)}`;

export function maskEmail(email: string): string {
  const at = email.lastIndexOf('@');
  if (at < 0) return email;
  const local = email.slice(0, at);
  const [label = '', ...rest] = email.slice(at + 1).split('.');
  const domain = [rest.length > 0 && label.length >= 8 ? shorten(label, 2) : label, ...rest].join(
    '.',
  );
  return `${local.length > 6 ? shorten(local, 3) : local}@${domain}`;
}

/** A long address keeps so many groups of four at each end, a short one its last eight characters. */
export function maskAddress(
  address: string | undefined,
  { long }: { long?: { partsPerSide?: number } } = {},
): string | undefined {
  if (!address) return undefined;
  if (address.length < 16) return address.slice(-8).padStart(address.length, '.');
  const kept = (long?.partsPerSide ?? 2) * 4;
  return `${address.slice(0, kept)}...${address.slice(-kept)}`;
}

export function truncateEmail(email: string): string {
  const at = email.indexOf('@');
  return at <= 9 ? email : `${email.slice(0, 6)}...${email.slice(at - 3)}`;
}

export const maskExceptLast4 = (text: string | undefined): string | undefined =>
  text?.slice(-4).padStart(text.length, '•');

/** An address stays recognisable; of any other key the end is enough. */
export const maskPixKey = (key: string | undefined): string | undefined =>
  key?.includes('@') ? maskEmail(key) : maskExceptLast4(key);
