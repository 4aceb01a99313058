/*
 * Groups communication preferences by channel and by category, reading both from the text of a
 * preference's key. Both ways go through the same generic grouping; the channel comes from the
 * key's ending, the category from what remains once app and channel are cut off. Groups by channel
 * keep the order of the input, while categories come in a fixed order.
 */
import type {
  CommunicationPreference,
  PreferenceCategory,
  PreferenceChannelType,
} from './preferences';

/** In the order of each group's first member. */
export function group<Key, Element>(
  list: readonly Element[],
  getKey: (element: Element) => Key,
): Map<Key, Element[]> {
  const groups = new Map<Key, Element[]>();
  for (const element of list) {
    const key = getKey(element);
    // Setting a key that a Map already has keeps its place, so the groups stay in the order of
    // their first members.
    groups.set(key, [...(groups.get(key) ?? []), element]);
  }
  return groups;
}

function getChannel({ key }: CommunicationPreference): PreferenceChannelType {
  if (key.endsWith('email')) return 'email';
  // Any key with neither of the two endings counts as web push.
  return key.endsWith('mobile_push') ? 'mobile_push' : 'web_push';
}

export const groupPreferencesByType = ({
  preferences = [],
}: {
  preferences?: readonly CommunicationPreference[];
}) => group(preferences, getChannel);

/** What a message is about, without its app and its channel: "custom_price_alerts". */
export const getPreferenceKind = (key: string): string =>
  key.replace(/(_(consumer|pro)(_\w+)?)?_(email|mobile_push|web_push)$/, '');

/**
 * Looked up by kind, so a key has to be listed here without its app and channel.
 */
const CATEGORIES: Record<string, PreferenceCategory> = {
  critical_alerts: 'account_activity',
  funding_alerts: 'account_activity',
  trading_alerts: 'account_activity',
  order_partially_filled: 'account_activity',
  offers_and_promotions: 'offers_and_promotions',
  custom_price_alerts: 'price_alerts',
  watchlist_alerts: 'price_alerts',
  product_updates: 'product_updates',
};

const ORDER: readonly PreferenceCategory[] = [
  'account_activity',
  'offers_and_promotions',
  'others',
  'price_alerts',
  'product_updates',
];

/** Kinds that this version of the app doesn't know are among the others. */
export function groupPreferencesByCategory(
  preferences: readonly CommunicationPreference[],
): [PreferenceCategory, CommunicationPreference[]][] {
  // "order_partially_filled_pro_bundle15s_web_push" is cut to "order_partially_filled" and lands
  // in account_activity; "news_from_the_moon_email" is cut to "news_from_the_moon", has no entry
  // and lands in others.
  const groups = group(preferences, ({ key }) => CATEGORIES[getPreferenceKind(key)] ?? 'others');
  // Walking ORDER fixes the sequence whatever the input's order is; a category without members is
  // left out.
  return ORDER.flatMap((category) => {
    const members = groups.get(category);
    return members ? [[category, members]] : [];
  });
}
