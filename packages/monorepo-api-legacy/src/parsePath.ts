type Texts = Record<string, string>;

interface NormalizedPath {
  path: string;
  extra?: Texts;
  tags?: Texts;
}

interface ParsedPath extends NormalizedPath {
  extra: Texts;
}

/** Each takes the paths that it knows and puts a fixed word in place of every id. */
const NORMALIZERS: ((path: string) => NormalizedPath | undefined)[] = [
  (path) => {
    const [, prefix, quoteId] =
      /^(\/trades\/ptl|\/instant\/quote)\/([a-z\d]+-[a-z\d]+-[a-z\d]+)$/i.exec(path) ?? [];
    return prefix && quoteId ? { path: `${prefix}/<id>`, extra: { quoteId } } : undefined;
  },
  (path) => {
    if (!/^\/deposits\/(credit-card|pwmb)\/ptl\//.test(path)) return undefined;
    const segments = path.split('/');
    const [refId = '', quoteId = ''] = segments.splice(-2);
    return { path: `${segments.join('/')}/<refId>/<quoteId>`, extra: { refId, quoteId } };
  },
  (path) =>
    /^\/deposits\/credit-card\/\w{8}-\w{4}-\w{4}-\w{4}-\w{12}$/i.test(path)
      ? { path: '/deposits/credit-card/<id>' }
      : undefined,
  (path) => (/^\/devices\/[\w-]{20,}$/i.test(path) ? { path: '/devices/<id>' } : undefined),
  (path) => {
    const pair = /^\/markets\/([a-z]+)\/ticker\/history$/i.exec(path)?.[1];
    return pair
      ? { path: '/markets/<pair>/ticker/history', extra: { pair }, tags: { pair } }
      : undefined;
  },
];

/** Splits an address into a path that groups well in reports and the values taken out of it. */
export function parsePath(url: string): ParsedPath {
  const [path = '', queryString] = url.split('?');
  const extra: Texts = queryString ? { queryString } : {};
  for (const normalize of NORMALIZERS) {
    const normalized = normalize(path);
    if (normalized) return { ...normalized, extra: { ...extra, ...normalized.extra } };
  }
  return { path, extra };
}
