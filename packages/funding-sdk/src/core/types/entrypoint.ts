import type { FundingSDKStatePatch } from './publicState';

/** Any of them may be left out, and is then asked for. */
export interface WithdrawalEntrypointPayload {
  asset?: string;
  network?: string;
  method?: string;
}

/** What a host hands to `startOneFunding`. */
export type EntrypointDescriptor =
  | { type: 'deposit' }
  | {
      type: 'depositAsset';
      /** With whatever else is chosen already, such as the account that pays. */
      payload: FundingSDKStatePatch & { asset: string };
    }
  | {
      /** Of a deposit that is held until its sender is known. */
      type: 'depositAddressVerification';
      payload: { asset: string; network: string; travelRuleEligibilityId: string };
    }
  | { type: 'depositFiatAutoSelectAssetAndMethod' }
  | {
      type: 'depositFiatPlaidUSConnectBankAccount';
      /** With an `itemId`, that link is connected again. */
      payload?: { itemId?: string; onSuccessAction?: 'depositWithConnectedBankAccount' };
    }
  | {
      type: 'withdraw' | 'withdrawCrypto' | 'withdrawFiat' | 'addWithdrawalAddress';
      payload?: WithdrawalEntrypointPayload;
    };

export interface EntrypointResultPayload {
  type: 'depositFiatPlaidUSConnectBankAccount';
  state: 'success';
  itemId: string;
  accountId: string;
}

/** The entry that is running. */
export interface OneFundingEntrypoint {
  descriptor: EntrypointDescriptor;
  resultPayload?: EntrypointResultPayload;
}
