/*
 * Takes a new account from the sign-up to its first session. A sign-up with a password waits in a
 * map by lower-case address until the mailed code comes back, and only then becomes a customer. A
 * sign-up through a provider needs no code, since the provider's token vouches for the address.
 * Both ways end in the same admission as an ordinary sign-in.
 */
import { randomInt } from 'node:crypto';
import {
  activateAccount,
  confirmAccountV2,
  createAccount,
  resendActivation,
} from '@frontend/zweb-internal-handlers';
import { answer, type Call } from '../../core/answer';
import { countMailRequest, sendMail } from '../../core/outbox';
import { Refusal } from '../../core/refusal';
import { EMAIL_ADDRESS, requireFreeAddress, requireStrongPassword } from '../security/credentials';
import { takeVouchedIdentity } from '../signIn/identityProviders';
import { checkProofOfWork } from '../signIn/proofOfWork';
import { linkIntoApp } from '../signIn/recovery';
import { admit } from '../signIn/session';
import { addCustomer, signUpsState } from './signUps';

const CODE_LIFETIME_MS = 30 * 60 * 1000;
/** Six digits are soon guessed without a limit. */
const ATTEMPTS = 5;

const addressOf = (call: Call) => String(call.body?.email).toLowerCase();

function sendCode(call: Call, email: string, password: string): void {
  const { world } = call;
  // Padded, so that a draw of 42 becomes "000042" and the code has six digits in every case.
  const code = String(randomInt(1_000_000)).padStart(6, '0');
  const expiresAt = world.now() + CODE_LIFETIME_MS;
  // Replaces an earlier sign-up of the same address: the old code stops working, and the attempts
  // start again at five.
  signUpsState(world).set(email, { password, code, expiresAt, attemptsLeft: ATTEMPTS });
  sendMail(world, {
    to: email,
    subject: 'Activate your account',
    text: `Your activation code is ${code}. Enter it, or open this link, within 30 minutes.`,
    link: linkIntoApp(call, `activate/${code}`),
  });
}

export const activationAnswers = [
  answer(createAccount, (call) => {
    const email = addressOf(call);
    if (!EMAIL_ADDRESS.test(email)) throw new Refusal('Invalid email', { field: 'email' });
    requireFreeAddress(call.world, email);
    const password = requireStrongPassword(call.body.password);
    // Counted after the checks, so a refused sign-up does not use up the limit.
    countMailRequest(call.world, email);
    sendCode(call, email, password);
    return {};
  }),
  answer(resendActivation, (call) => {
    const email = addressOf(call);
    // Counted and answered alike whether or not a sign-up is waiting, so the answer does not tell.
    countMailRequest(call.world, email);
    const signUp = signUpsState(call.world).get(email);
    if (signUp) sendCode(call, email, signUp.password);
    return {};
  }),
  answer(activateAccount, (call) => {
    checkProofOfWork(call);
    const { world, body } = call;
    const email = addressOf(call);
    const signUp = signUpsState(world).get(email);
    if (!signUp || signUp.expiresAt <= world.now() || signUp.attemptsLeft === 0) {
      throw new Refusal('Expired verification code');
    }
    // Taken off before the comparison, so a wrong code costs an attempt. After five of them the
    // test above finds 0 and refuses even the right code.
    signUp.attemptsLeft -= 1;
    if (body.code !== signUp.code) throw new Refusal('Invalid verification code');
    // The address was free when the sign-up came in, but may belong to a customer by now.
    requireFreeAddress(world, email);
    // Adding the customer also deletes the waiting sign-up, so the code works once.
    return admit(call, addCustomer(world, { email, password: signUp.password }));
  }),
  answer(confirmAccountV2, (call) => {
    checkProofOfWork(call);
    const identity = takeVouchedIdentity(call);
    const { email } = identity;
    requireFreeAddress(call.world, email);
    return admit(call, addCustomer(call.world, { email, identityProviders: [identity] }));
  }),
];
