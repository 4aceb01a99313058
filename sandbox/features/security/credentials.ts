/*
 * Answers the requests that change an account's password or e-mail address. A password change is
 * written only after the step-up, the old password and the new one have passed. An address change
 * takes two requests: the first stores a code under the session and mails it to the new address,
 * the second compares the code and moves the account over. Both changes drop any pending link for
 * a password reset.
 */
import { randomInt } from 'node:crypto';
import {
  changePassword,
  confirmEmailChange,
  requestEmailChange,
} from '@frontend/zweb-internal-handlers';
import { answer } from '../../core/answer';
import { dropLink } from '../../core/links';
import { countMailRequest, sendMail } from '../../core/outbox';
import { Refusal } from '../../core/refusal';
import { closeSessionsOf } from '../../core/sessions';
import { situationsState } from '../../core/situations';
import { type World, worldState } from '../../core/world';
import { customersState } from '../../seeds/customers';
import { addNotification } from '../notifications/store';
import { factorsIn, limitGuesses } from './secondFactors';
import { guardSettings } from './stepUp';

/**
 * Every rule must match: twelve characters in a row, a digit, a letter of any script, and a
 * character that is neither. So 'a-new-password-1' passes, with the hyphen as the last kind, while
 * 'Password1234' is long enough but fails for want of such a character.
 */
const PASSWORD_RULES = [/.{12}/u, /\d/, /\p{L}/u, /[^\p{L}\d]/u];
export const EMAIL_ADDRESS = /^[^\s@]+@[^\s@]+\.[^\s@]+$/;
const EMAIL_CODE_LIFETIME_MS = 15 * 60 * 1000;

export function requireStrongPassword(password: unknown): string {
  if (typeof password === 'string' && PASSWORD_RULES.every((rule) => rule.test(password))) {
    return password;
  }
  throw new Refusal('Weak password');
}

/** By session. */
const emailChangesState = worldState(
  () => new Map<string, { email: string; code: string; expiresAt: number }>(),
);

/**
 * The comparison is exact, so callers must pass the address in the form in which it is stored.
 * Nobody is left out of the search, so a customer's own current address is refused too.
 */
export function requireFreeAddress(world: World, address: string): void {
  if (customersState(world).some(({ email }) => email === address)) {
    throw new Refusal('Email unavailable', { field: 'email' });
  }
}

export const credentialAnswers = [
  answer(changePassword, (call) => {
    const { world, customer, session, body } = call;
    const hasPassword = customer.password !== undefined;
    // Only an account that has a password and no main factor gets by on its old password alone;
    // one without a password has nothing else to prove here.
    const needsStepUp = !hasPassword || factorsIn(customer, 'main').length > 0;
    const spendStepUp = needsStepUp ? guardSettings(call) : undefined;
    if (hasPassword) {
      limitGuesses(call, () => (body.password === customer.password ? undefined : 'Login failed'));
      if (body.new_password === customer.password) {
        throw new Refusal('New password matches old password');
      }
    }
    customer.password = requireStrongPassword(body.new_password);
    // Spent only now, so that a refusal above leaves the token good for another try.
    spendStepUp?.();
    dropLink(world, 'passwordReset', customer.accountId);
    // The session passed here is the one that stays open.
    closeSessionsOf(world, customer.accountId, session);
    addNotification(world, customer.email, {
      scope: 'security',
      title: 'Your password has changed',
      body: 'All other devices are signed out. If it wasn’t you, contact support.',
      data: { deeplink: 'vorlan://security' },
    });
    return {};
  }),
  answer(requestEmailChange, (call) => {
    const { world, session, body } = call;
    const email = String(body.email).toLowerCase();
    // The first request already spent its token, so asking again for the same address, as to get a
    // new code, needs no second one. Another address does.
    const isRepeat = emailChangesState(world).get(session.id)?.email === email;
    const spendStepUp = isRepeat ? undefined : guardSettings(call);
    if (!EMAIL_ADDRESS.test(email)) throw new Refusal('Invalid arguments', { field: 'email' });
    requireFreeAddress(world, email);
    countMailRequest(world, email);
    // The upper bound is excluded, so the number runs from 0 to 999999, and padding turns 42 into
    // 000042.
    const code = String(randomInt(1_000_000)).padStart(6, '0');
    const expiresAt = world.now() + EMAIL_CODE_LIFETIME_MS;
    // This replaces the session's earlier entry, so only the code mailed last works.
    emailChangesState(world).set(session.id, { email, code, expiresAt });
    sendMail(world, {
      to: email,
      subject: 'Confirm your new address',
      text: `Your code is ${code}.`,
    });
    spendStepUp?.();
    return {};
  }),
  answer(confirmEmailChange, (call) => {
    const { world, customer, session, body } = call;
    const change = emailChangesState(world).get(session.id);
    if (!change || change.expiresAt < world.now()) throw new Refusal('Expired verification code');
    limitGuesses(call, () =>
      body.verification_code === change.code ? undefined : 'Invalid verification code',
    );
    // Checked again, as another account may have taken the address since the code was sent.
    requireFreeAddress(world, change.email);
    // This must come before customer.email is overwritten, or the warning would miss the old
    // address.
    sendMail(world, {
      to: customer.email,
      subject: 'Your e-mail address has changed',
      text: `We now write to ${change.email}. If you didn't ask for this, contact support.`,
    });
    const situations = situationsState(world);
    // Situations are filed by e-mail address, so the list has to be copied to the new key while
    // the old one is still known.
    situations[change.email] = situations[customer.email] ?? [];
    customer.email = change.email;
    emailChangesState(world).delete(session.id);
    // A link that went to the old address must not open the account any more.
    dropLink(world, 'passwordReset', customer.accountId);
    return {};
  }),
];
