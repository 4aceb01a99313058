/*
 * Gives parsers the core and extended details, as empty objects where they are missing.
 */
import type { ConsolidatedTransactionDetails } from '@frontend/zweb-internal-handlers';

export type Details = ConsolidatedTransactionDetails | undefined;

export const coreOf = (details: Details) => details?.core ?? {};

export const extendedOf = (details: Details) => details?.extended ?? {};
