/**
 * Holds the default lists of preference keys; the longer list spreads this one in, so a key added
 * here joins both. `as const` keeps the keys as literal types instead of plain strings.
 */
export const DEFAULT_GLOBAL_ACCOUNT_PREFERENCES_KEYS = [
  'global.display_currency',
  'global.favorite_pairs',
  'global.language',
  'global.terms_acknowledgement',
  'global.consolidate_taker',
  'global.is_portfolio_balance_visible',
  'global.earn.auto_earn_takeover_completed',
  'global.earn.auto_earn_enrollment',
  'global.earn.auto_earn_enrollment_tos_completed',
  'global.earn.auto_earn_dialog_acknowledgement',
  'global.referrals_ui',
] as const;

export const DEFAULT_ACCOUNT_PREFERENCES_KEYS = [
  ...DEFAULT_GLOBAL_ACCOUNT_PREFERENCES_KEYS,
  'user_lifecycle',
] as const;

/** Keys of the enrollments inside "global.earn.auto_earn_enrollment". */
export const AutoEarnEnrollmentKey = { AutoEarnCanada: 'ca-ae' } as const;
/**
 * The union of the values, so 'ca-ae' fits and 'AutoEarnCanada' does not.
 */
export type AutoEarnEnrollmentKey =
  (typeof AutoEarnEnrollmentKey)[keyof typeof AutoEarnEnrollmentKey];
