/*
 * Sends the chosen country, region and reward code as a profile update, and leads on once the
 * result has arrived everywhere it is needed. The order matters: send, poll the backend until the
 * country shows, reload settings and profile, wait until the store shows the country too, and then
 * wait for the flags. A failure on the way to the store sets `problem` and leaves `isStored`
 * false, so nothing leads on. Attempts go through a mutex, whose state also feeds
 * `isUpdatingProfile`.
 */
import { queryClient } from '@frontend/app-core';
import { useAsyncMutex, useLatestCallback } from '@frontend/hooks';
import { getLogger } from '@frontend/logger';
import {
  accountProfileCountrySelector,
  loadAccountProfile,
  loadAccountSettings,
  type StateWithUserAccount,
} from '@frontend/monorepo-user-account-legacy';
import { initiatedThrough } from '@frontend/security-mobile';
import {
  createReadProfileQueryOptions,
  getEnrolledReferralPlanCacheKeys,
  invalidateOperations,
  sendOnce,
  updateProfile as sendProfile,
} from '@frontend/zweb-internal-handlers';
import { useEffect, useState } from 'react';
import { useStore } from 'react-redux';
import { config } from '../config';
import { useSignInNavigation } from '../navigation';
import { readSignUpFailure, type SignUpTextKey, toLogDetails } from '../session/failures';
import { PACKAGE_INITIATOR } from '../session/handlers';
import { profileUpdateSubmitted } from '../store/account';
import type { StateWithAccountCreation } from '../store/reducer';
import { countrySelector, regionSelector, rewardCodeSelector } from '../store/selectors';
import { waitForState } from '../store/waitForState';
import { useWaitForLdSync } from './useWaitForLdSync';

const logger = getLogger('onboarding-use-update-profile');

async function readResidence() {
  // A stale time of 0 asks the backend instead of answering from the cache. Without retries a
  // failure comes back at once to the polling loop, which repeats by itself, and the network mode
  // keeps a fetch from pausing while offline.
  const { data } = await queryClient.fetchQuery(
    createReadProfileQueryOptions({
      options: { networkMode: 'always', staleTime: 0, retry: false },
    }),
  );
  const { country, province } = data.result ?? {};
  return { country: country?.trim(), province: province?.id };
}

/**
 * A failed read counts as no country yet, so one lost connection does not end the polling.
 */
async function readCountryIfPossible(): Promise<string | undefined> {
  try {
    return (await readResidence()).country;
  } catch (error) {
    logger.warn('Profile polling attempt failed', toLogDetails(error));
    return undefined;
  }
}

/** The backend stores the country a moment after it has answered. */
export async function pollForProfileReady(
  intervalMs = 3000,
  timeoutMs = 20_000,
  hasArrived: (country?: string) => boolean = Boolean,
): Promise<void> {
  // With the defaults, 20,000 / 3000 gives 6 attempts. There is no wait after the last one, so the
  // timeout comes after 5 waits, 15 seconds, plus the time of the reads. An interval longer than
  // the timeout gives 0 attempts and throws without a read.
  const attempts = Math.floor(timeoutMs / intervalMs);
  for (let attempt = 1; attempt <= attempts; attempt++) {
    if (hasArrived(await readCountryIfPossible())) {
      logger.info('Profile polling complete - country field ready');
      return;
    }
    if (attempt < attempts) await new Promise((resolve) => setTimeout(resolve, intervalMs));
  }
  logger.error('Profile polling timeout - country field not populated');
  throw new Error('COUNTRY_POLLING_TIMEOUT');
}

/** The next screen depends on the country and on its flags, so it is chosen once both are in. */
function useGoOnOnceStored(isStored: boolean): void {
  const { useAccountActivationCallbacks } = config;
  const { handleSuccess } = useAccountActivationCallbacks();
  const { onHandleSignUpAndContinue } = useSignInNavigation();
  // A `handleSuccess` from the config takes the place of the usual sign-up navigation.
  const goOn = useLatestCallback(handleSuccess ?? onHandleSignUpAndContinue);
  const { isLoading } = useWaitForLdSync({ enabled: isStored });
  useEffect(() => {
    if (isStored && !isLoading) goOn();
  }, [isStored, isLoading, goOn]);
}

export function useUpdateProfile() {
  const store = useStore<StateWithAccountCreation & StateWithUserAccount>();
  const { withMutex, isExecuting } = useAsyncMutex();
  const [isStored, setIsStored] = useState(false);
  const [problem, setProblem] = useState<SignUpTextKey>();
  useGoOnOnceStored(isStored);

  async function attempt(fields: { rewardCode?: string }) {
    const state = store.getState();
    // An empty `fields.rewardCode` overrides the stored code and then becomes undefined; only a
    // missing one falls back to the store.
    const payload = {
      country: countrySelector(state) ?? '',
      province: regionSelector(state),
      reward_code: (fields.rewardCode ?? rewardCodeSelector(state)) || undefined,
    };
    // A corrected one takes the place of another.
    const former = accountProfileCountrySelector(state);
    // From US to DE, a read of US is the former value and the waiting goes on, while DE ends it.
    // If US is sent again, US counts at once, since no change will come.
    const hasArrived = (country?: string) =>
      Boolean(country) && (country !== former || country === payload.country);
    setProblem(undefined);
    try {
      // The second callback compares both country and region with what was sent. Unlike in the
      // polling, a failed read throws here.
      await sendOnce(
        () => sendProfile({ payload, options: initiatedThrough(PACKAGE_INITIATOR) }),
        async () => {
          const { country, province } = await readResidence();
          return country === payload.country && province === payload.province;
        },
      );
      store.dispatch(profileUpdateSubmitted());
      await pollForProfileReady(undefined, undefined, hasArrived);
      // The app may have asked for the plan before the code was sent, and would go by that answer.
      void invalidateOperations(queryClient, [getEnrolledReferralPlanCacheKeys()]);
      // Only after the polling, since an earlier reload could still bring the former country.
      store.dispatch(loadAccountSettings());
      store.dispatch(loadAccountProfile());
      // The two loads are not awaited above; the store itself tells when the country is in, by the
      // same test as the polling.
      await waitForState(store, (latest: StateWithUserAccount) =>
        hasArrived(accountProfileCountrySelector(latest)),
      );
    } catch (error) {
      logger.error('Profile update failed', toLogDetails(error));
      setProblem(readSignUpFailure(error));
      return;
    }
    setIsStored(true);
  }

  // `isStored` keeps the update marked as running after the mutex is free, so the screen stays
  // busy until the navigation leads away.
  return {
    updateProfile: (fields: { rewardCode?: string }) => withMutex(() => attempt(fields)),
    isUpdatingProfile: isExecuting || isStored,
    problem,
  };
}
