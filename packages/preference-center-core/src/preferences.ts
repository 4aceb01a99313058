export type {
  CommunicationPreference,
  CommunicationPreferences as CommunicationPreferencesResult,
} from '@frontend/zweb-internal-handlers';

export type PreferenceBundleId = 'everything' | 'important_only' | 'minimum' | 'custom';

export type PreferenceCategory =
  'account_activity' | 'offers_and_promotions' | 'others' | 'price_alerts' | 'product_updates';

export type PreferenceChannelType = 'email' | 'mobile_push' | 'web_push';

/** Nothing is sent for these yet. */
export const COMING_SOON_PREFERENCES: readonly string[] = [
  'watchlist_alerts_consumer_email',
  'watchlist_alerts_pro_email',
  'custom_price_alerts_pro_email',
  'custom_price_alerts_consumer_web_push',
  'trading_alerts_pro_email',
];

/** The maker has to send these, so nobody can switch them off. */
export const IMMUTABLE_PREFERENCES: readonly string[] = [
  'funding_alerts_email',
  'trading_alerts_email',
  'trading_alerts_consumer_email',
  'critical_alerts_email',
  'critical_alerts_mobile_push',
  'critical_alerts_web_push',
];

/** An order that fills in parts tells so at once, or collects its parts for a while. */
export const PARTIAL_FILL_MOBILE_PUSH_KEYS: readonly string[] = [
  'order_partially_filled_pro_immediate_mobile_push',
  'order_partially_filled_pro_bundle15s_mobile_push',
  'order_partially_filled_pro_bundle1m_mobile_push',
];

export const PARTIAL_FILL_WEB_PUSH_KEYS: readonly string[] = [
  'order_partially_filled_pro_immediate_web_push',
  'order_partially_filled_pro_bundle15s_web_push',
  'order_partially_filled_pro_bundle1m_web_push',
];

export const PARTIAL_FILL_PRIMARY_KEYS: readonly string[] = [
  'order_partially_filled_pro_bundle1m_mobile_push',
  'order_partially_filled_pro_bundle1m_web_push',
];
