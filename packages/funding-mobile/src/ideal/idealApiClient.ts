import { METHOD_NAMES } from '@frontend/funding-sdk';
import {
  directFundingCreateDepositRequest,
  directFundingInitializeAccount,
  directFundingUpdateDepositRequest,
  selectResult,
} from '@frontend/zweb-internal-handlers';

const options = { headers: { 'x-initiated-through': '@frontend/funding-mobile' } };

interface Payment {
  accountId?: string;
  asset: string;
  paymentId: string;
}

export const idealApiClient = {
  async initializeAccount(asset: string, account_id?: string) {
    const answer = await directFundingInitializeAccount({
      query: { account_id },
      payload: { asset, method: METHOD_NAMES.IDEAL },
      options,
    });
    const payload = selectResult(answer)?.payload;
    if (!payload) throw new Error('The iDEAL account could not be initialized');
    return payload.client_token;
  },

  async createDeposit(
    deposit: Payment & { method?: string; amount: string; tfaId?: string; tfa?: string },
  ) {
    const {
      method = METHOD_NAMES.IDEAL,
      accountId,
      amount,
      asset,
      paymentId,
      tfaId,
      tfa,
    } = deposit;
    await directFundingCreateDepositRequest({
      query: { account_id: accountId },
      payload: {
        asset,
        amount,
        method,
        otp_id: tfaId,
        otp: tfa,
        payload: { payment_id: paymentId },
      },
      options,
    });
  },

  async updateDeposit({ accountId, asset, nonce, paymentId }: Payment & { nonce: string }) {
    await directFundingUpdateDepositRequest({
      query: { account_id: accountId },
      payload: { asset, method: METHOD_NAMES.IDEAL, payload: { nonce, payment_id: paymentId } },
      options,
    });
  },
};
