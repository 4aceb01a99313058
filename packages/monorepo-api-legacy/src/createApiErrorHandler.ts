import { getLogger } from '@frontend/logger';
import { isZwebRequestError } from '@frontend/zweb-request';
import { parsePath } from './parsePath';

const logger = getLogger('api');

/** Makes the handler that reports failed backend calls; a call that the app ended is no failure. */
export const createApiErrorHandler =
  () =>
  (error: unknown): void => {
    if (!isZwebRequestError(error)) {
      logger.error('A backend call failed', { error });
      return;
    }
    if (error.reason === 'aborted') return;
    const { path, extra, tags } = parsePath(error.request.path);
    logger.error(`A backend call failed: ${path}`, { error, extra: { ...extra, ...tags } });
  };
