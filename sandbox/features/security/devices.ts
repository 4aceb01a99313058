/*
 * Lists a customer's devices and removes them on request. The laptop and the phone are worked out
 * from the customer on each request, and only the ids of removed laptops are stored.
 */
import { listApprovedDevices, removeDevice } from '@frontend/zweb-internal-handlers';
import { answer, type CustomerCall } from '../../core/answer';
import { Refusal } from '../../core/refusal';
import { closeSessionsOf } from '../../core/sessions';
import { worldState } from '../../core/world';
import { deviceIdOf } from './deviceTrust';

const LAPTOP_UNUSED_S = 6 * 86_400;

const removedState = worldState(() => new Set<string>());

/** Next to the one in their hand, whoever had an account before today has a laptop. */
function laptopsOf({ world, customer }: Pick<CustomerCall, 'world' | 'customer'>) {
  // createdTime counts in seconds, so the start of the world is brought down from milliseconds
  // before the two are compared.
  const startedAt = Math.floor(world.startedAt / 1000);
  const id = `laptop-${customer.username}`;
  if (customer.createdTime >= startedAt || removedState(world).has(id)) return [];
  return [{ id, name: 'Firefox on a laptop', last_login: startedAt - LAPTOP_UNUSED_S }];
}

export const deviceAnswers = [
  answer(listApprovedDevices, (call) => {
    const id = deviceIdOf(call.customer);
    const last_login = Math.floor(call.world.now() / 1000);
    return {
      current_id: id,
      devices: [...laptopsOf(call), { id, name: 'Demo phone', last_login }],
    };
  }),
  answer(removeDevice, (call) => {
    const { world, customer, path } = call;
    // A laptop removed before is no longer found here, so removing it twice ends in the 404 below.
    const laptop = laptopsOf(call).find(({ id }) => id === path.id);
    if (laptop) {
      removedState(world).add(laptop.id);
      return {};
    }
    if (path.id !== deviceIdOf(customer)) throw new Refusal('Unknown device', { status: 404 });
    customer.hasApprovedDevice = false;
    // No session is named to be kept, unlike after a password change, so the caller's own is
    // closed as well.
    closeSessionsOf(world, customer.accountId);
    return {};
  }),
];
