/*
 * Refuses, with a 403, requests that would change security settings or payment details while the
 * customer is in the settingsLocked situation. checkSettingsLock finds the operation's row in a
 * table, and the predicate stored there decides from the body whether this request counts as a
 * change. Only then is the customer's situation looked at, so an operation that has no entry
 * passes whether or not the lock is on.
 */
import * as api from '@frontend/zweb-internal-handlers';
import type { Call, Route } from '../../core/answer';
import { Refusal } from '../../core/refusal';
import { defineSituations } from '../../core/situations';
import type { Holder } from './secondFactors';

const { situations, isIn } = defineSituations({
  settingsLocked:
    'Has the global settings lock: no security setting can be changed, nor where money comes from and goes to.',
});
export const lockSituations = situations;

export const areSettingsLocked = (holder: Holder) => isIn(holder, 'settingsLocked');

/**
 * Returns silently when there is no lock and throws otherwise, so a caller must run it before it
 * changes anything.
 */
export function requireUnlockedSettings(holder: Holder): void {
  if (areSettingsLocked(holder)) throw new Refusal('Settings locked', { status: 403 });
}

/**
 * Tells from the request body whether this use of an operation is one that the lock holds.
 */
type IsChange = (body: Call['body']) => boolean;

const always: IsChange = () => true;
/** A bank that is named has been linked before: its link is only renewed. */
const isNewBank: IsChange = ({ item_id }) => !item_id;

/** What the lock holds, by the row of its operation. */
const HELD = new Map<Route, IsChange>([
  [api.changePassword.declaration.row, always],
  [api.requestEmailChange.declaration.row, always],
  [api.confirmEmailChange.declaration.row, always],
  [api.linkIdentityProvider.declaration.row, always],
  [api.unlinkIdentityProvider.declaration.row, always],
  [api.createAccountTfa.declaration.row, always],
  [api.confirmAccountTfa.declaration.row, always],
  [api.updateTwoFactorConfiguration.declaration.row, always],
  [api.removeTwoFactorConfigurationV2.declaration.row, always],
  [api.createWithdrawalAddress.declaration.row, always],
  [api.updateWithdrawalAddress.declaration.row, always],
  [api.deleteWithdrawalAddress.declaration.row, always],
  [api.createPlaidLinkToken.declaration.row, isNewBank],
  [api.exchangePlaidPublicToken.declaration.row, isNewBank],
  [api.removePlaidAccount.declaration.row, always],
  [api.directFundingLinkAccount.declaration.row, always],
  [api.directFundingDeleteAccount.declaration.row, always],
  [api.addCreditCard.declaration.row, always],
  [api.confirmCreditCard.declaration.row, always],
  [api.deleteCreditCard.declaration.row, always],
]);

/** Stands before every answer, so that no feature has to think of the lock. */
export function checkSettingsLock(row: Route, holder: Holder, body: Call['body']): void {
  // The map compares rows by identity, so a copy of a row with the same method and route would
  // find nothing and pass. A body with an item_id for createPlaidLinkToken makes isNewBank false,
  // and the lock isn't consulted.
  if (HELD.get(row)?.(body)) requireUnlockedSettings(holder);
}
