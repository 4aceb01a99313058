import type { Store } from '@reduxjs/toolkit';
import { updateAccountPreferences } from '../userAccount/actions';
import { accountPreferencesSelector } from '../userAccount/selectors';
import type { StateWithUserAccount } from '../userAccount/types';
import { extractAccountPreferencesValue } from './extractAccountPreferencesValue';

/**
 * Changes a preference that is a record of several entries, and keeps the others: it is built from
 * the newest record, not from the one that a screen was drawn with. Does nothing while the account's
 * is unknown, since saving would then lose what it holds.
 */
export function changeAccountRecord<Value>(
  { getState, dispatch }: Pick<Store<StateWithUserAccount>, 'dispatch' | 'getState'>,
  key: string,
  change: (newest: Value | null) => Value,
): void {
  const state = getState();
  if (!state.userAccount.arePreferencesKnown) return;
  const newest = extractAccountPreferencesValue<Value>(accountPreferencesSelector(state), key);
  dispatch(updateAccountPreferences({ [key]: change(newest) }));
}
