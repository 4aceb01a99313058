/*
 * Starts the sign-up stack at the step where the customer left off. A created date that isn't
 * stale means that a code is awaited, and any other state begins at the e-mail step.
 */
import { useSignUpTelemetrics } from '@frontend/kyc-flows-ui-mobile';
import {
  accountCreatedDateSelector,
  isSignUpStale,
  type StateWithAccountCreation,
} from '@frontend/onboarding-accounts-mobile';
import { useState } from 'react';
import { useStore } from 'react-redux';
import { FeatureStack } from '../../../base/router';
import { toConfirmEmailStep } from '../../../customer/signIn';
import { useCheckReferralCodeValidity } from '../../../tabs/portfolio';

/** A sign-up that waits for its code goes on there. */
function findFirstStep(state: StateWithAccountCreation) {
  const createdDate = accountCreatedDateSelector(state);
  const isWaiting = createdDate !== undefined && !isSignUpStale(createdDate);
  return isWaiting ? toConfirmEmailStep(state).screen : ('OnboardingEmail' as const);
}

export function AccountCreation() {
  const store = useStore<StateWithAccountCreation>();
  // Worked out once, on mount: the store changes during the sign-up, and the first route mustn't
  // change with it.
  const [firstStep] = useState(() => findFirstStep(store.getState()));
  useSignUpTelemetrics();
  useCheckReferralCodeValidity();
  return <FeatureStack initialRouteName={firstStep} name="AccountCreation" />;
}
