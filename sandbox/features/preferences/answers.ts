/*
 * Serves a customer's preferences from a map that each world keeps per account. A read merges
 * stored values with facts worked out at that moment from the ledger, positions, membership and
 * verification, then keeps the keys asked for. An update writes into the same map, so the next
 * read shows it, while the computed facts stay out of its reach.
 */
import { getPreferences, updatePreferences } from '@frontend/zweb-internal-handlers';
import { answer } from '../../core/answer';
import { asRecord, asTexts } from '../../core/input';
import { Refusal } from '../../core/refusal';
import { type World, worldState } from '../../core/world';
import type { Customer } from '../../seeds/customers';
import { isIn as isNewToEarn } from '../earn/situations';
import { isIn as isInFutures } from '../futures/situations';
import { isMember, membershipOf } from '../membership/memberships';
import { entriesOf } from '../portfolio/ledger';
import { positionsOf } from '../portfolio/positions';
import { lifecycleOf } from '../verification/standing';

const preferencesState = worldState(() => new Map<string, Map<string, unknown>>());

/**
 * Gives the live map, not a copy: what a caller sets on it is kept. The first call for an account
 * creates it with only a display currency, which `CURRENCY` in the environment overrides.
 */
export function storedBy(world: World, { accountId, currency }: Customer): Map<string, unknown> {
  const preferences = preferencesState(world);
  const stored =
    preferences.get(accountId) ??
    new Map<string, unknown>([['global.display_currency', process.env.CURRENCY ?? currency]]);
  preferences.set(accountId, stored);
  return stored;
}

/** Facts about the customer, which nobody can write. */
function readLifecycle(world: World, customer: Customer) {
  const types = entriesOf(world, customer).map(({ type }) => type);
  // Matches part of the type's name, unlike the exact `trade` below, so `has_transacted_ptl` can
  // be false while `has_traded` is true.
  const hasTradedSimply = types.some((type) => type.includes('simple_order'));
  return {
    ...lifecycleOf({ world, customer }),
    has_balance: positionsOf(world, customer).some(({ balance }) => balance.gt(0)),
    has_traded: hasTradedSimply || types.includes('trade'),
    has_transacted: types.length > 0,
    has_transacted_ptl: hasTradedSimply,
    can_trade_equities: customer.country === 'US',
    can_trade_margin: false,
    can_trade_futures: !isInFutures({ world, customer }, 'futuresRestricted'),
    earn_available: true,
    has_selected_communication_preferences: true,
    has_active_vorlan_plus_subscription: isMember({ world, customer }),
    has_ever_had_vorlan_plus: membershipOf({ world, customer }) !== undefined,
  };
}

/** Keys are names, patterns ending in "*", or either with a "!" before it to leave them out. */
function createKeyFilter(keys: unknown): (key: string) => boolean {
  const patterns = asTexts(keys ?? '*');
  const matches = (pattern: string, key: string) =>
    pattern.endsWith('*') ? key.startsWith(pattern.slice(0, -1)) : key === pattern;
  const isExcluded = (key: string) =>
    patterns.some((pattern) => pattern.startsWith('!') && matches(pattern.slice(1), key));
  // Exclusions win in whatever order they stand: `global.*` with `!global.display_currency` gives
  // the other global keys. An exclusion only takes away, so another pattern has to select
  // something first.
  return (key) => patterns.some((pattern) => matches(pattern, key)) && !isExcluded(key);
}

export const preferenceAnswers = [
  answer(getPreferences, ({ world, customer, query }) => {
    const isWanted = createKeyFilter(query.keys);
    // Later spreads win: a stored value replaces the earn flag, and the computed lifecycle
    // replaces anything stored under its name.
    const values = Object.entries({
      ...(!isNewToEarn({ world, customer }, 'autoEarnIsNew') && {
        'global.earn.auto_earn_takeover_completed': true,
      }),
      ...Object.fromEntries(storedBy(world, customer)),
      user_lifecycle: readLifecycle(world, customer),
    });
    return Object.fromEntries(
      values
        .filter(([key]) => isWanted(key))
        .map(([key, value]) => [key, { value, is_valid: true }]),
    );
  }),
  answer(updatePreferences, ({ world, customer, body }) => {
    const changes = asRecord(body);
    // Checked before the first write, so a refused update changes nothing.
    if ('user_lifecycle' in changes) {
      throw new Refusal('Invalid arguments', { field: 'user_lifecycle' });
    }
    const stored = storedBy(world, customer);
    // Keys that the body doesn't name keep their values.
    for (const [key, value] of Object.entries(changes)) stored.set(key, value);
    return {};
  }),
];
