import type { PlaidSchema } from './methodKinds';

type SchemaConfig = Partial<Record<PlaidSchema, { maximum?: number; processingTime?: string }>>;

/** By asset. The backend has one method for all schemes, which differ in ceiling and speed. */
export const PLAID_EU_DEPOSIT_CUSTOM_CONFIG: Readonly<Record<string, SchemaConfig>> = {
  EUR: {
    SEPA: { maximum: 1_000_000, processingTime: 'Common.ProcessingTime.OneToThreeDays' },
    InstantSEPA: { maximum: 100_000, processingTime: 'Common.ProcessingTime.NearInstant' },
  },
  GBP: { FPS: { maximum: 1_000_000, processingTime: 'Common.ProcessingTime.NearInstant' } },
};
