import { getLogger } from '@frontend/logger';

const logger = getLogger('iDEAL');

export const idealLogger = {
  logPaymentError: (error: { code: string; message?: unknown }) =>
    logger.error('iDEAL Braintree payment error', {
      error,
      extra: { code: error.code, message: error.message },
    }),
  logUnknownError: (error: unknown) => logger.error('iDEAL unknown error', { error }),
};
