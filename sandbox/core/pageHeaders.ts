import type { SetHeadersResponse } from '@fastify/static';

/** Whom the app talks to where it has their keys: Sentry, Segment, LaunchDarkly, Phrase and Statsig. */
const SERVICES = [
  'https://*.ingest.sentry.io',
  'https://*.segment.com',
  'https://*.segment.io',
  'https://*.launchdarkly.com',
  'https://ota.eu.phrase.com',
  'https://featureassets.org',
  'https://api.statsigcdn.com',
  'https://statsigapi.net',
  'https://prodregistryv2.org',
  // By which Statsig finds another address where its own is out of reach.
  'https://cloudflare-dns.com',
];

/** What a page may load, in a browser. */
const APP_POLICY = {
  'default-src': "'self'",
  // Only files of our own: a text that slipped into a page can't run.
  'script-src': "'self'",
  'style-src': "'self' 'unsafe-inline'",
  'font-src': "'self'",
  // The pictures of a camera are read as "blob:".
  'connect-src': ["'self' blob: data:", ...SERVICES].join(' '),
  'img-src': "'self' https: data: blob:",
  'media-src': "'self' https: blob:",
  // A card's bank may be any.
  'frame-src': "'self' https:",
  'frame-ancestors': "'none'",
  'object-src': "'none'",
  'base-uri': "'none'",
  'form-action': "'none'",
};

const POLICY = Object.entries(APP_POLICY)
  .map((rule) => rule.join(' '))
  .join('; ');

/** The headers that the app's host sends with each of its files. */
export function setPageHeaders(response: SetHeadersResponse, path: string): void {
  // It becomes the page of a card's bank, whose scripts are any.
  if (!path.endsWith('bankPage.html')) response.setHeader('content-security-policy', POLICY);
  response.setHeader('x-content-type-options', 'nosniff');
  response.setHeader('referrer-policy', 'strict-origin-when-cross-origin');
}
