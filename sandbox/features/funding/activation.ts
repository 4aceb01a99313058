/*
 * Tells how far a customer has come in activating a deposit method, and takes requests to activate
 * one. A request stores only the time at which the method becomes active. The status is worked out
 * from that time and the world's clock at each reading, so no timer has to run.
 */
import { METHOD_NAMES } from '@frontend/funding-sdk/constants';
import { activateDepositRequest } from '@frontend/zweb-internal-handlers';
import { answer } from '../../core/answer';
import { worldState } from '../../core/world';
import { requireMethod } from './catalogue';
import { type FundingMethod, methodIdOf } from './catalogue/method';
import { type Caller, isIn } from './situations';

const ACTIVATION_MS = 3000;

/** When each method that was asked for becomes active. */
const activationsState = worldState(() => new Map<string, number>());

/**
 * The customers of a world share one map, so the account id has to be part of the key.
 */
const keyOf = ({ customer }: Caller, method: FundingMethod) =>
  `${customer.accountId} ${methodIdOf(method)}`;

export function activationOf(
  caller: Caller,
  method: FundingMethod,
): { needs_activation: boolean; activation_status?: string } {
  if (!method.needsActivation) return { needs_activation: false };
  const activeAt = activationsState(caller.world).get(keyOf(caller, method));
  // A method nobody asked for gets no status at all, unlike one that is pending.
  if (activeAt === undefined) return { needs_activation: true };
  if (caller.world.now() < activeAt)
    return { needs_activation: true, activation_status: 'pending' };
  // The refusal shows only after the wait, and is looked up at each reading, not stored.
  return method.name === METHOD_NAMES.ETANA_CONNECT && isIn(caller, 'etanaRefusal')
    ? { needs_activation: true, activation_status: 'rejected' }
    : { needs_activation: false, activation_status: 'active' };
}

export const activationAnswers = [
  answer(activateDepositRequest, (call) => {
    const method = requireMethod(call, 'deposit', call.body ?? {});
    const activations = activationsState(call.world);
    const key = keyOf(call, method);
    // Asking again keeps the first time, so it doesn't restart the wait.
    if (!activations.has(key)) activations.set(key, call.world.now() + ACTIVATION_MS);
    return { activation_status: activationOf(call, method).activation_status };
  }),
];
