/**
 * Decides which requests bypass recording and replaying, by looking for a piece of text in the
 * address and, where an entry lists methods, by the method too. One matching entry is enough.
 */
interface ExcludedDomain {
  /** Anywhere in the address. */
  domain: string;
  description: string;
  /**
   * Listed in capitals, since the check converts the request's method to them.
   */
  methods: '*' | readonly string[];
}

/** These requests reach the network in both modes. */
export const EXCLUDED_DOMAINS: readonly ExcludedDomain[] = [
  { domain: 'firestore.googleapis.com', description: 'The store of the recordings', methods: '*' },
  { domain: 'localhost', description: 'A local development server', methods: '*' },
  { domain: '0.0.0.0', description: 'A local development server', methods: '*' },
  { domain: '10.0.2.2', description: 'The bundler, from an Android emulator', methods: '*' },
  { domain: 'events.launchdarkly.com', description: 'Events of the flag service', methods: '*' },
  { domain: 'api.segment.io', description: 'Product analytics', methods: '*' },
  { domain: 'prodregistryv2.org', description: 'Events of the experiment service', methods: '*' },
  {
    domain: '/pay/img/avatar/',
    description: 'Whether there is an avatar is asked at any time',
    methods: ['HEAD'],
  },
];

/**
 * A HEAD request for an avatar's address matches, a GET doesn't. Without a method, only entries
 * with "*" can match.
 */
export const isDomainExcluded = (url: string, method?: string): boolean =>
  EXCLUDED_DOMAINS.some(
    ({ domain, methods }) =>
      url.includes(domain) &&
      (methods === '*' || (method !== undefined && methods.includes(method.toUpperCase()))),
  );
