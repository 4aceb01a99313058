/*
 * Submits proofs that a withdrawal address may be used under the travel rule, either by starting a
 * test transfer or by the customer's own statement. Both functions go through verify, log failures
 * and rethrow them. They differ when the answer lacks its expected field: the test can't go on
 * without its details and throws, while the statement counts as not accepted.
 */
import { getLogger } from '@frontend/logger';
import type { AddressVerificationRequest, SatoshiTestInfo } from '@frontend/zweb-internal-handlers';
import { submitAddressVerification } from '../../../operations';
import { requestOptions } from '../../../requestOptions';

/**
 * Unwraps the result, which callers must treat as possibly absent.
 */
const verify = async (payload: AddressVerificationRequest) =>
  (await submitAddressVerification({ payload, options: requestOptions })).data.result;

interface SatoshiTestRequest {
  address: string;
  asset_class: string;
  asset: string;
  network: string;
}

/**
 * Resolves with the details of the test that the backend has set up; there is no empty outcome, so
 * callers must handle a rejection.
 */
export async function initiateTravelRuleSatoshiTest({
  address,
  asset_class,
  asset,
  network,
}: SatoshiTestRequest): Promise<SatoshiTestInfo> {
  const logger = getLogger('initiateTravelRuleSatoshiTest');
  try {
    const result = await verify({
      user_address: address,
      user_address_classification: 'private',
      verification: { method: 'satoshi_test', satoshi_test_info: { asset_class, asset, network } },
    });
    if (result?.satoshi_test_info) return result.satoshi_test_info;
    logger.error(
      'Unexpected response when calling initiateTravelRuleSatoshiTest, expected `satoshi_test` field in result, but did not get it',
      { extra: { result } },
    );
    // Thrown inside the try, so the catch below logs it once more before it reaches the caller.
    throw new Error('Unexpected response when calling initiateTravelRuleSatoshiTest');
  } catch (error) {
    logger.error('Error when calling initiateTravelRuleSatoshiTest', { error });
    throw error;
  }
}

interface SelfAttestation {
  /**
   * Anything but "hosted" is submitted as a private address.
   */
  classification: AddressVerificationRequest['user_address_classification'];
  address: string;
  otp?: string;
  otp_id?: string;
}

/** Whether the address is accepted now. */
export async function submitTravelRuleSelfAttestation({
  classification,
  address,
  otp,
  otp_id,
}: SelfAttestation): Promise<boolean> {
  const logger = getLogger('submitTravelRuleSelfAttestation');
  try {
    // A hosted address goes without a verification method, and a given otp is left out. A private
    // one is sent as a self-attestation, with otp and otp_id passed on as they came, undefined
    // included.
    const result = await verify(
      classification === 'hosted'
        ? { user_address: address, user_address_classification: 'hosted' }
        : {
            user_address: address,
            user_address_classification: 'private',
            verification: { method: 'self_attestation' },
            otp,
            otp_id,
          },
    );
    // Compared with undefined and not tested for truth, since false is a proper answer that
    // shouldn't be logged as an unexpected response.
    if (result?.whitelisted !== undefined) return result.whitelisted;
    logger.error(
      'Unexpected response when calling submitTravelRuleSelfAttestation, expected `whitelisted` field in result, but did not get it',
      { extra: { result } },
    );
    // An answer without the field reads as not accepted, whereas a failed request is rethrown
    // below. Callers can thus tell false from an error.
    return false;
  } catch (error) {
    logger.error('Error when calling submitTravelRuleSelfAttestation', { error });
    throw error;
  }
}
