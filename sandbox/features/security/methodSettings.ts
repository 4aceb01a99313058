/*
 * Lets a customer list, add, describe and remove second factors, which are sorted into slots.
 * Adding takes two requests: the first keeps an unconfirmed factor under the session, the second
 * proves that the customer holds it and moves it onto the account. Until then the old factors stay
 * in force. Adding and removing need a step-up, while changing a description does not. The control
 * at the end skips all this and gives a customer a ready-made method.
 */
import {
  confirmAccountTfa,
  createAccountTfa,
  getPasskeyChallenge,
  getTwoFactorConfigurations,
  listTwoFactorConfigurations,
  removeTwoFactorConfigurationV2,
  type TfaConfirmation,
  updateTwoFactorConfiguration,
} from '@frontend/zweb-internal-handlers';
import { Secret } from 'otpauth';
import { answer, type CustomerCall } from '../../core/answer';
import { findIn } from '../../core/input';
import { Refusal } from '../../core/refusal';
import { newSecret } from '../../core/secrets';
import { type World, worldState } from '../../core/world';
import {
  type Customer,
  DEMO_AUTHENTICATOR_SECRET,
  DEMO_CODE,
  requireCustomer,
  type SecondFactor,
  type Slot,
} from '../../seeds/customers';
import { requireStrongPassword } from './credentials';
import { isDeviceTrusted } from './deviceTrust';
import { checkAttestation, requestAssertion, requestAttestation } from './passkeys';
import { CODE_PERIOD_S, checkCode, factorsIn, slotsOf, toConfigurations } from './secondFactors';
import { guardSettings } from './stepUp';

const MAX_DESCRIPTION_LENGTH = 256;

/** Security keys and static passwords still work, but no new ones are taken. */
const OFFERED_TYPES: Record<Slot, SecondFactor['type'][]> = {
  main: ['google_auth_totp', 'webauthn'],
  secret: ['password'],
  funds: ['google_auth_totp'],
  trade: ['google_auth_totp'],
};

/** The method that each session has begun and not confirmed. */
const begunState = worldState(() => new Map<string, SecondFactor>());

/**
 * Searches the caller's own factors alone, so another customer's id is as unknown as one that does
 * not exist.
 */
function findFactor({ customer, path }: CustomerCall): SecondFactor {
  const factor = customer.secondFactors.find(({ id }) => id === path.id);
  if (!factor) throw new Refusal('Unknown two-factor method', { status: 404 });
  return factor;
}

/** A slot holds many passkeys, but one method of any other type: the new one replaces it. */
function addFactor(customer: Customer, added: SecondFactor, replacedId?: string): void {
  // A second authenticator in 'funds' drops the first, while a second passkey in 'main' joins the
  // others unless replacedId names one of them. The slot must match in both cases, so an id from
  // another slot replaces nothing.
  const isReplaced = ({ id, slot, type }: SecondFactor) =>
    slot === added.slot && (id === replacedId || (type === added.type && type !== 'webauthn'));
  customer.secondFactors = [...customer.secondFactors.filter((old) => !isReplaced(old)), added];
}

/**
 * Checks the proof by type and gives the factor to store. A passkey gains its public key, a
 * password becomes the secret itself, and an authenticator must show a code made with the secret
 * handed out before. A refusal leaves the begun factor in place, so the customer can try again
 * without starting over.
 */
async function complete(call: CustomerCall<TfaConfirmation>, begun: SecondFactor) {
  const { code, name = 'Passkey' } = call.body;
  if (begun.type === 'webauthn') {
    const passkey = await checkAttestation(call, code);
    // Whether the passkey can vouch is settled by the device's trust at this moment, so an
    // untrusted device cannot make itself a voucher.
    return { ...begun, name: String(name), passkey, canVouch: isDeviceTrusted(call) };
  }
  if (begun.type === 'password') {
    // If the two were equal, whoever knew the password would know the second factor as well.
    if (code === call.customer.password) throw new Refusal('Master key matches password');
    return { ...begun, secret: requireStrongPassword(code) };
  }
  checkCode(call, begun, code);
  return begun;
}

export const methodAnswers = [
  answer(listTwoFactorConfigurations, ({ customer }) => slotsOf(customer)),
  answer(getTwoFactorConfigurations, (call) => {
    const { customer, path } = call;
    // The id in the path names either a slot, as 'funds' does, which gives all its methods, or a
    // single factor. What is neither ends in the 404 of findFactor.
    const options = findIn(slotsOf(customer), path.id) ?? toConfigurations([findFactor(call)]);
    const hasPasskey = options.some(({ type }) => type === 'webauthn');
    return { options, challenge: hasPasskey ? requestAssertion(call, customer) : undefined };
  }),
  answer(getPasskeyChallenge, (call) => requestAssertion(call)),
  answer(createAccountTfa, (call) => {
    const { world, customer, session, path, body } = call;
    // The token is checked but not spent, as the same one has to serve the confirmation that
    // follows.
    guardSettings(call);
    if (!findIn(OFFERED_TYPES, path.id)?.includes(body.type)) {
      throw new Refusal('Invalid arguments', { field: 'type' });
    }
    const secret = new Secret().base32;
    // The cast holds because the id has just been found among the keys of OFFERED_TYPES.
    const factor = { id: newSecret(8), slot: path.id as Slot, type: body.type, secret };
    // There is one entry for each session, so beginning another method discards the one before.
    begunState(world).set(session.id, factor);
    if (body.type === 'webauthn') return { challenge: requestAttestation(call, customer) };
    if (body.type === 'password') return {};
    return { data: secret, params: { algo: 'sha1', otplen: 6, interval: CODE_PERIOD_S } };
  }),
  answer(confirmAccountTfa, async (call) => {
    const { world, customer, session, path, body } = call;
    const spendStepUp = guardSettings(call);
    const begun = begunState(world).get(session.id);
    // A method begun for 'funds' cannot be confirmed under 'trade'.
    if (!begun || begun.slot !== path.id) {
      throw new Refusal('Unknown two-factor method', { status: 404 });
    }
    // The proof is awaited before addFactor runs, so a refusal leaves the slot as it was, and
    // factors changed during the wait are not overwritten.
    addFactor(customer, await complete(call, begun), body.replaces);
    begunState(world).delete(session.id);
    spendStepUp();
    return {};
  }),
  answer(updateTwoFactorConfiguration, (call) => {
    const factor = findFactor(call);
    const { description } = call.body;
    // Spreading counts code points, so an emoji made of two UTF-16 units takes up one of the 256.
    const fits =
      typeof description === 'string' && [...description].length <= MAX_DESCRIPTION_LENGTH;
    if (!fits || call.path.variant !== factor.type) throw new Refusal('Invalid arguments');
    factor.description = description;
    return {};
  }),
  answer(removeTwoFactorConfigurationV2, (call) => {
    const { customer } = call;
    const spendStepUp = guardSettings(call);
    const factor = findFactor(call);
    // Only the main slot must keep a method. The factor to remove is itself in the count, so 1
    // means that it is the last.
    if (factor.slot === 'main' && factorsIn(customer, 'main').length === 1) {
      throw new Refusal('Last two-factor method');
    }
    customer.secondFactors = customer.secondFactors.filter((other) => other !== factor);
    spendStepUp();
    return {};
  }),
];

const DEMO_METHODS = {
  google_auth_totp: { secret: DEMO_AUTHENTICATOR_SECRET },
  yubikey: { secret: 'cccccbdefghi', name: 'cccccbdefghi' },
  password: { secret: 'second-password' },
};

export const methodControls = {
  /** An authenticator, the default, takes the demo code. */
  addSecondFactor(
    world: World,
    details: { email: string; slot: Slot; type?: keyof typeof DEMO_METHODS },
  ) {
    const { email, slot, type = 'google_auth_totp' } = details;
    const customer = requireCustomer(world, email);
    customer.demoCode = DEMO_CODE;
    // The id is built from slot and type, as in 'funds-google_auth_totp'. Adding the same pair
    // again replaces the earlier one.
    addFactor(customer, { id: `${slot}-${type}`, slot, type, ...DEMO_METHODS[type] });
  },
};
