import { listApprovedDevices, removeDevice } from '@frontend/zweb-internal-handlers';
import { answer } from '../../core/answer';
import { Refusal } from '../../core/refusal';
import { closeSessionsOf } from '../../core/sessions';
import { deviceIdOf } from './deviceTrust';

export const deviceAnswers = [
  answer(listApprovedDevices, ({ world, customer }) => {
    const id = deviceIdOf(customer);
    return {
      current_id: id,
      devices: [{ id, name: 'Demo phone', last_login: Math.floor(world.now() / 1000) }],
    };
  }),
  answer(removeDevice, ({ world, customer, path }) => {
    if (path.id !== deviceIdOf(customer)) throw new Refusal('Unknown device', { status: 404 });
    customer.hasApprovedDevice = false;
    closeSessionsOf(world, customer.accountId);
    return {};
  }),
];
