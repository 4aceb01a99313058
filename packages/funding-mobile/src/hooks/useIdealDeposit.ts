import type { IdealDepositParams } from '@frontend/funding-sdk';
import { idealApiClient } from '../ideal/idealApiClient';
import { idealLogger } from '../ideal/idealLogger';
import { idealSdkClient, makeIdealPaymentRequest } from '../ideal/idealSdkClient';

/** The backend knows of the payment before the bank is asked, so that none can go unclaimed. */
async function deposit(clientToken: string, params: IdealDepositParams) {
  const { method, amount, asset, accountId, otp, otpId } = params;
  await idealSdkClient.initialize(clientToken);
  const { paymentId } = await idealSdkClient.startPayment(makeIdealPaymentRequest(params));
  await idealApiClient.createDeposit({
    accountId: accountId ?? undefined,
    amount,
    asset,
    paymentId,
    method,
    tfaId: otpId ?? undefined,
    tfa: otp ?? undefined,
  });
  const { nonce } = await idealSdkClient.approvePayment();
  return { paymentId, nonce };
}

export const useIdealDeposit = () => deposit;

const clients = { idealApiClient, idealLogger };

export const useIdealClients = () => clients;
