/**
 * Names the feature keys that the support centre asks the backend for and then looks up in the
 * answer.
 */
export const ContactUsFeature = {
  Voice: 'contact-us.voice',
  Chat: 'contact-us.chat',
  Email: 'contact-us.email',
} as const;

export const LimitedAccountFeature = { LimitedAccountScamVictim: 'limited-account.0001' } as const;

export const SupportTierFeature = {
  Vip: 'support.vip',
  Xl: 'support.xl',
  S: 'support.s',
} as const;

/** A trailing ".*" asks for every key of that group. */
export const SUPPORT_CENTER_FEATURE_KEYS: readonly string[] = [
  'support.*',
  'contact-us.*',
  LimitedAccountFeature.LimitedAccountScamVictim,
];

/**
 * In milliseconds: for two minutes an answer is reused without asking again.
 */
export const SUPPORT_CENTER_FEATURES_STALE_TIME = 120_000;
