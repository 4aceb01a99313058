import { getSlid, getVendorId } from '@frontend/zweb-internal-handlers';
import { answer } from '../../core/answer';
import { Refusal } from '../../core/refusal';
import { newSecret } from '../../core/secrets';

const LIFETIME_SECONDS = 30 * 60;

export const telemetryAnswers = [
  // Like a session, it keeps real time: the app renews it by its own clock.
  answer(getSlid, () => ({
    id: newSecret(16),
    expires: Math.floor(Date.now() / 1000) + LIFETIME_SECONDS,
  })),
  answer(getVendorId, ({ customer, query }) => {
    if (query.type !== 'sardine') throw new Refusal('Invalid arguments', { field: 'type' });
    return { id: `sardine-${customer.username}` };
  }),
];
