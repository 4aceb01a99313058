import { isZwebRequestError } from '@frontend/zweb-request';

/** For a mutation that may safely be sent twice: it may have had its effect, though its answer got lost. */
export const retryLostAnswer = (failureCount: number, error: unknown): boolean =>
  failureCount === 0 && isZwebRequestError(error) && error.reason === 'network';
