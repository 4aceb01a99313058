import {
  EQUITIES_PREFERENCES_KEYS,
  FUTURES_PREFERENCES_KEYS,
  LIFECYCLE_PREFERENCES_KEYS,
  REWARDS_HUB_PREFERENCES_KEYS,
  TOKENIZED_EQUITIES_PREFERENCES_KEYS,
  VORLAN_CARD_PREFERENCES_KEYS,
} from './preferences';

/** The rules that a section of the explore tab may carry. */
export const SECTION_RULE_NAMES: readonly string[] = [
  ...LIFECYCLE_PREFERENCES_KEYS,
  ...EQUITIES_PREFERENCES_KEYS,
  ...TOKENIZED_EQUITIES_PREFERENCES_KEYS,
  'country',
  'subscription',
  'from',
  'expiry',
  'version',
  'auth',
  'hasNotificationsEnabled',
  'featureFlag',
];

/**
 * The rules that nested content may carry. An item with any other rule is hidden, since this
 * version of the app cannot tell whom it is meant for.
 */
export const RULE_TYPE_SUPPORT: Readonly<Record<string, boolean>> = Object.fromEntries(
  [
    ...SECTION_RULE_NAMES,
    ...FUTURES_PREFERENCES_KEYS,
    ...VORLAN_CARD_PREFERENCES_KEYS,
    ...REWARDS_HUB_PREFERENCES_KEYS,
    'state',
    'hasBixoCard',
    'platform',
    'appLocales',
    'experiment',
  ].map((name) => [name, true]),
);
