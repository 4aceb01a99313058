/*
 * Reads the details of deposits and withdrawals, including third-party ones, into flat records.
 * Each exported parser takes out the state in the way its direction needs and passes it to a
 * shared function, which also derives the consolidatedStatus from it.
 */
import { getConsolidatedTransactionStatus } from '../status';
import { coreOf, type Details } from './details';

/**
 * For a deposit the state is an object that holds the status, while for a withdrawal, below, the
 * value itself is the state.
 */
const depositStateOf = (details: Details) => details?.core?.state?.deposit?.status;

const withdrawalStateOf = (details: Details) => details?.core?.state?.withdrawal;

/**
 * Missing details give a record whose core fields are undefined, not an error.
 */
function parseFunding(type: string, details: Details, state: string | undefined) {
  const core = coreOf(details);
  return {
    type,
    state,
    cryptoTransactionId: core.crypto_transaction_id,
    // Cash is handed out against it.
    fundingReference: core.funding_reference,
    failureReason: core.failure_reason,
    is_cancellable: core.is_cancellable,
    consolidatedStatus: getConsolidatedTransactionStatus(type, state),
    address_verification_eligibility_id: core.address_verification_eligibility_id,
    address_verification_status: core.address_verification_status,
  };
}

/**
 * Derived from the function, so a field added there appears in the type as well.
 */
export type FundingTransactionDetails = ReturnType<typeof parseFunding>;

export const parseFundingDepositTransactionDetails = (type: string, details: Details) =>
  parseFunding(type, details, depositStateOf(details));

export const parseFundingWithdrawalTransactionDetails = (type: string, details: Details) =>
  parseFunding(type, details, withdrawalStateOf(details));

/**
 * Carries the hold, the time of receipt and the third party's name in place of the crypto,
 * failure, cancellation and address verification fields above.
 */
function parseThirdPartyFunding(type: string, details: Details, state: string | undefined) {
  const core = coreOf(details);
  return {
    type,
    fundingReference: core.funding_reference,
    holdStatus: core.hold_status,
    receivedTime: core.received_time,
    thirdPartyName: core.third_party_name,
    state,
    consolidatedStatus: getConsolidatedTransactionStatus(type, state),
  };
}

export type ThirdPartyFundingTransactionDetails = ReturnType<typeof parseThirdPartyFunding>;

export const parseThirdPartyFundingDepositTransactionDetails = (type: string, details: Details) =>
  parseThirdPartyFunding(type, details, depositStateOf(details));

export const parseThirdPartyFundingWithdrawalTransactionDetails = (
  type: string,
  details: Details,
) => parseThirdPartyFunding(type, details, withdrawalStateOf(details));
