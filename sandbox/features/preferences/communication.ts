/*
 * Keeps, for each account in a world, the set of communication keys that are switched on. Reading
 * turns the set into a full list of keys and works out which bundle it equals; the bundle itself
 * isn't stored. Updates switch single keys in that set, and applying a bundle replaces it as a
 * whole.
 */
import {
  COMING_SOON_PREFERENCES,
  IMMUTABLE_PREFERENCES,
  type PreferenceBundleId,
} from '@frontend/preference-center-core/keys';
import {
  applyUserCommunicationPreferenceBundle,
  getUserCommunicationPreferences,
  updateUserCommunicationPreferences,
} from '@frontend/zweb-internal-handlers';
import { answer } from '../../core/answer';
import { asList, asRecord, findIn } from '../../core/input';
import { Refusal } from '../../core/refusal';
import { type World, worldState } from '../../core/world';
import type { Customer } from '../../seeds/customers';

const EVERYTHING = [
  'critical_alerts_email',
  'critical_alerts_mobile_push',
  'funding_alerts_email',
  'funding_alerts_mobile_push',
  'trading_alerts_consumer_email',
  'trading_alerts_consumer_mobile_push',
  'custom_price_alerts_consumer_email',
  'custom_price_alerts_consumer_mobile_push',
  'watchlist_alerts_consumer_email',
  'watchlist_alerts_consumer_mobile_push',
  'product_updates_email',
  'product_updates_mobile_push',
  'offers_and_promotions_email',
  'offers_and_promotions_mobile_push',
  'feedback_requests_email',
];

const isFixed = (key: string) => IMMUTABLE_PREFERENCES.includes(key);
/**
 * Fixed and coming-soon keys are known but can't be switched, and unknown keys fail the first
 * test.
 */
const canChange = (key: string) =>
  EVERYTHING.includes(key) && !isFixed(key) && !COMING_SOON_PREFERENCES.includes(key);

const BUNDLES: Record<Exclude<PreferenceBundleId, 'custom'>, (key: string) => boolean> = {
  // Coming-soon keys stay off even here, unless they are fixed too.
  everything: (key) => isFixed(key) || canChange(key),
  important_only: (key) =>
    isFixed(key) || (canChange(key) && /^(funding|trading|custom_price)/.test(key)),
  minimum: isFixed,
};

const choices = worldState(() => new Map<string, Set<string>>());

function chosenBy(world: World, { accountId }: Customer): Set<string> {
  // An account without choices starts with the important bundle, and the set is stored so that
  // later changes to it last.
  const chosen =
    choices(world).get(accountId) ?? new Set(EVERYTHING.filter(BUNDLES.important_only));
  choices(world).set(accountId, chosen);
  return chosen;
}

export const communicationAnswers = [
  answer(getUserCommunicationPreferences, ({ world, customer }) => {
    const chosen = chosenBy(world, customer);
    // Both sides have to agree on every key, on or off. One extra key on top of a bundle therefore
    // gives `custom`, unless the result equals another bundle; the first match wins.
    const bundle = Object.entries(BUNDLES).find(([, has]) =>
      EVERYTHING.every((key) => has(key) === chosen.has(key)),
    );
    return {
      preferences: EVERYTHING.map((key) => ({ key, enabled: chosen.has(key) })),
      active_bundle_id: bundle?.[0] ?? 'custom',
    };
  }),
  answer(updateUserCommunicationPreferences, ({ world, customer, body }) => {
    const chosen = chosenBy(world, customer);
    const changes = asList(body.preferences).map(asRecord);
    // The whole list is judged before anything changes: one bad key among five refuses all five.
    if (changes.length === 0 || !changes.every(({ key }) => canChange(String(key)))) {
      throw new Refusal('Invalid arguments', { field: 'preferences' });
    }
    for (const { key, enabled } of changes) {
      // Only a literal `true` switches on; a missing value or the text "true" switches off.
      if (enabled === true) chosen.add(String(key));
      else chosen.delete(String(key));
    }
    return {};
  }),
  answer(applyUserCommunicationPreferenceBundle, ({ world, customer, body }) => {
    const has = findIn(BUNDLES, body.preference_bundle_id);
    if (!has) throw new Refusal('Invalid arguments', { field: 'preference_bundle_id' });
    choices(world).set(customer.accountId, new Set(EVERYTHING.filter(has)));
    return {};
  }),
];
