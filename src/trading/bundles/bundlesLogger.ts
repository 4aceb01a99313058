/*
 * Gives the code for bundles one shared logger, named 'bundles'.
 */
import { getLogger } from '@frontend/logger';

export const bundlesLogger = getLogger('bundles');
