import { getSupportMessagingToken, readUserFeatures } from '@frontend/zweb-internal-handlers';
import { answer } from '../../core/answer';
import { isIn } from '../account/situations';

const encode = (part: object) => Buffer.from(JSON.stringify(part)).toString('base64url');

export const supportAnswers = [
  // Unsigned, so that only the app's local desk takes it.
  answer(getSupportMessagingToken, ({ customer }) => ({
    jwt: `${encode({ alg: 'none' })}.${encode({ external_id: customer.accountId })}.`,
  })),
  answer(readUserFeatures, (call) => ({
    features: isIn(call, 'scamVictim') ? ['limited-account.0001'] : [],
  })),
];
