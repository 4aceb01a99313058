/*
 * Checks the second factor that follows a password or a provider's token, and finds the customer
 * behind a passkey that replaces both.
 */
import type { SecondFactorProof } from '@frontend/zweb-internal-handlers';
import type { Call } from '../../core/answer';
import { Refusal } from '../../core/refusal';
import { type Customer, customersState } from '../../seeds/customers';
import { checkAssertion } from '../security/passkeys';
import { checkProof, factorsIn, slotsOf } from '../security/secondFactors';

export function getTfaOptions(customer: Customer) {
  const { main, secret } = slotsOf(customer);
  // A master key alone does not switch the second factor on: without a main method this is
  // undefined, and no proof is asked for.
  return main.length > 0 ? { main: { options: main }, secret: { options: secret } } : undefined;
}

/** Gives the method that vouched; nothing for a customer without one. */
export async function checkSecondFactor(
  call: Call,
  customer: Customer,
  proof: SecondFactorProof | undefined,
) {
  const tfa_options = getTfaOptions(customer);
  if (!tfa_options) return undefined;
  // The refusal lists the methods, so that the app can ask for one and repeat the call with a
  // proof.
  if (!proof) throw new Refusal('Two-factor required', { result: { tfa_options } });
  const factors = [...factorsIn(customer, 'main'), ...factorsIn(customer, 'secret')];
  return checkProof({ ...call, customer }, factors, proof);
}

/** A passkey names its owner, and is both factors at once. */
export async function findPasskeyOwner(call: Call, assertion: unknown) {
  const customers = customersState(call.world);
  // No name was typed, so the factors of every customer are candidates.
  const factors = customers.flatMap(({ secondFactors }) => secondFactors);
  const signer = await checkAssertion(call, factors, assertion);
  // Compares by reference: the signer must be the very object from the list above.
  return customers.find(({ secondFactors }) => secondFactors.includes(signer));
}
