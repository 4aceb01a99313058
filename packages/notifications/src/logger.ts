/*
 * Creates the logger that this package's files share.
 */
import { getLogger } from '@frontend/logger';

export const logger = getLogger('notifications');
