/*
 * Translates the backend's travel rule answer into the SDK's own shape. The verification methods
 * are looked up by name, and the test transfer's payload supplies both the pending state and the
 * expiry. An answer with is_eligible set means that verification is still required, so isVerified
 * is its opposite.
 */
import type { TravelRuleEligibilityResult } from '@frontend/zweb-internal-handlers';
import { backendNow } from '@frontend/zweb-request';
import type {
  FundingSDKTravelRuleEligibility,
  TravelRuleVerificationMethod,
} from '../../../core/types';

export const getVerificationMethod = (
  result: TravelRuleEligibilityResult | undefined,
  wanted: TravelRuleVerificationMethod['method'],
) => result?.verification_methods?.find(({ method }) => method === wanted);

/**
 * A test is pending once it has a payload and the address still needs verifying. The polling of
 * the eligibility query relies on this too, and ends when it turns false.
 */
export const isSatoshiTestPending = (result: TravelRuleEligibilityResult | undefined) =>
  Boolean(result?.is_eligible && getVerificationMethod(result, 'satoshi_test')?.payload);

export function getFundingSDKTravelRuleEligibility(
  eligibilityId: string | undefined,
  result: TravelRuleEligibilityResult | undefined,
): FundingSDKTravelRuleEligibility | undefined {
  if (!result) return undefined;
  const satoshiTest = getVerificationMethod(result, 'satoshi_test');
  const expiresAt = satoshiTest?.payload?.expires_at;
  return {
    eligibilityId,
    addressToVerify: result.user_address,
    satoshiTest,
    selfAttestation: getVerificationMethod(result, 'self_attestation'),
    digitalSignature: getVerificationMethod(result, 'digital_signature'),
    isVerified: !result.is_eligible,
    notificationNeeded: isSatoshiTestPending(result),
    // A getter, so the clock is read at each access and the value can turn true without a new
    // answer. Spreading the object would freeze it at that moment. An expiry exactly equal to the
    // present doesn't count as expired, and without an expiry the value is undefined.
    get isExpired() {
      return expiresAt ? Date.parse(expiresAt) < backendNow() : undefined;
    },
    models: { getEligibility: result, satoshiTestInfo: satoshiTest?.payload },
  };
}
