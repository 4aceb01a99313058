/*
 * Keeps one onboarding record in device storage and hands components the current record together
 * with a setter. A stored value that isn't a record reads as an empty one. An error thrown while
 * writing is logged and goes no further, so callers don't learn of it.
 */
import { isRecord } from '@frontend/guards';
import type { OnboardingStorage, SetOnboardingStorage } from '@frontend/kyc-flows';
import { getLogger } from '@frontend/logger';
import { defineStoredValue, useStoredValue } from '@frontend/storage';

export const STORAGE_KEY_ONBOARDING = 'OnboardingData';
export const HAS_SEEN_ACCOUNT_CLOSURE_CHECKLIST_SCREEN = 'persistAccountClosureChecklistScreen';

const logger = getLogger('onboarding-storage');

const onboardingData = defineStoredValue<OnboardingStorage>(STORAGE_KEY_ONBOARDING, {
  default: {},
  owner: 'device',
  schema: { parse: (stored) => (isRecord(stored) ? stored : {}) },
  onDamaged: (error) => logger.error('Failed to parse onboarding storage', { error }),
});

/**
 * Defined outside the hook, so its identity stays the same across renders.
 */
const store: SetOnboardingStorage = (record) => {
  try {
    onboardingData.set(record);
  } catch (error) {
    logger.error('Failed to write onboarding storage', { error });
  }
};

export function useOnboardingStorage() {
  const [record] = useStoredValue(onboardingData);
  return [record, store] as const;
}
