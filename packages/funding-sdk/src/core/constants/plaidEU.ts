import type { PlaidSchema } from './methodKinds';

type SchemaConfig = Partial<Record<PlaidSchema, { maximum?: number; processingTime?: string }>>;

/**
 * By asset. The backend has one method for all schemes, which differ in ceiling and speed. The first is
 * chosen until the customer chooses, so it is as fast as the list of methods promises.
 */
export const PLAID_EU_DEPOSIT_CUSTOM_CONFIG: Readonly<Record<string, SchemaConfig>> = {
  EUR: {
    InstantSEPA: { maximum: 100_000, processingTime: 'Common.ProcessingTime.NearInstant' },
    SEPA: { maximum: 1_000_000, processingTime: 'Common.ProcessingTime.OneToThreeDays' },
  },
  GBP: { FPS: { maximum: 1_000_000, processingTime: 'Common.ProcessingTime.NearInstant' } },
};
