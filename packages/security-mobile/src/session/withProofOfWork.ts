import { INITIATOR, requestOptions } from '../initiator';
import { startSessionWithPow } from './startSessionWithPow';

/** The request of a call that anyone may make, who has paid for it with a little computing. */
export const withProofOfWork = async <Payload>(payload: Payload) => ({
  headers: { 'x-pow': await startSessionWithPow(INITIATOR) },
  payload,
  options: requestOptions,
});
