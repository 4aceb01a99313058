/*
 * Puts the package's name before a logger's own, as in "preference-center-core:use-apply-bundle".
 */
import { getLogger as getNamedLogger } from '@frontend/logger';

export const getLogger = (name: string) => getNamedLogger(`preference-center-core:${name}`);
