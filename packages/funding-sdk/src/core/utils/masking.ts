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
