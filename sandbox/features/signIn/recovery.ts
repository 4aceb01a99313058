/*
 * Helps customers who cannot sign in: mails them a reset link or their username, describes the
 * master key of the account behind a link, and sets a new password. In the last two calls nobody
 * is signed in, so the key from the link is what names the customer. A reset also asks for the
 * master key, or for unlocked settings where there is none.
 */
import {
  getAccountSecretKeyInfo,
  requestPasswordReset,
  requestUsername,
  resetPassword,
} from '@frontend/zweb-internal-handlers';
import { answer, type Call } from '../../core/answer';
import { dropLink, issueLink, readLink } from '../../core/links';
import { countMailRequest, type Mail, sendMail } from '../../core/outbox';
import { Refusal } from '../../core/refusal';
import { closeSessionsOf } from '../../core/sessions';
import type { World } from '../../core/world';
import { type Customer, customersState, findCustomer } from '../../seeds/customers';
import { requireStrongPassword } from '../security/credentials';
import { checkCode, factorsIn, slotsOf } from '../security/secondFactors';
import { requireUnlockedSettings } from '../security/settingsLock';
import { checkProofOfWork } from './proofOfWork';

/** Answers alike for every address, so that nobody learns who has an account. */
function mailCustomer(call: Call, write: (customer: Customer) => Omit<Mail, 'to'>): boolean {
  checkProofOfWork(call);
  const address = String(call.body?.email).toLowerCase();
  // Counted before the lookup, so an unknown address reaches its limit after as many requests as a
  // known one.
  countMailRequest(call.world, address);
  const customer = customersState(call.world).find(({ email }) => email === address);
  if (customer) sendMail(call.world, { to: address, ...write(customer) });
  return true;
}

function customerOfLink(world: World, key: unknown): Customer {
  const customer = findCustomer(world, readLink(world, 'passwordReset', key));
  if (!customer) throw new Refusal('Invalid key');
  return customer;
}

/** A browser gets a link to its own page, with the key where no server's log sees it. */
export const linkIntoApp = ({ request: { headers } }: Call, path: string) =>
  headers.origin ? `${headers.origin}/#/${path}` : `vorlan://${path}`;

export const recoveryAnswers = [
  answer(requestPasswordReset, (call) =>
    mailCustomer(call, ({ accountId }) => {
      const key = issueLink(call.world, 'passwordReset', accountId);
      return {
        subject: 'Reset your password',
        text: 'Open this link within 30 minutes to choose a new password.',
        link: linkIntoApp(call, `reset-password/${key}`),
      };
    }),
  ),
  answer(requestUsername, (call) =>
    mailCustomer(call, ({ username }) => ({
      subject: 'Your username',
      text: `Your username is "${username}".`,
    })),
  ),
  answer(getAccountSecretKeyInfo, (call) => {
    checkProofOfWork(call);
    // The link is only read here, since the reset that follows needs the same key again.
    return { secret: slotsOf(customerOfLink(call.world, call.body?.code)).secret[0] };
  }),
  answer(resetPassword, ({ world, body }) => {
    const customer = customerOfLink(world, body?.key);
    const [masterKey] = factorsIn(customer, 'secret');
    if (masterKey) checkCode({ world, customer }, masterKey, body.tfa?.otp);
    else requireUnlockedSettings({ world, customer });
    const { password } = body;
    // Comes after the master key was checked, so for a customer who has one, the link alone does
    // not tell whether a guess is the old password.
    if (password === customer.password) throw new Refusal('New password matches old password');
    customer.password = requireStrongPassword(password);
    // Each check above throws before this line, so a refused attempt leaves the link usable, and a
    // successful one makes its key invalid.
    dropLink(world, 'passwordReset', customer.accountId);
    // Whoever knew the old password may still be signed in.
    closeSessionsOf(world, customer.accountId);
    return true;
  }),
];
