import type { EarnMode } from '@frontend/earn-sdk';
import type { TradeSuccessParams } from '../success/TradeSuccessParams';

export type FuturesSuccessParams = {
  /** Already formatted. */
  usdAmount: string;
  asset: string;
  paymentAsset: string;
  side: string;
  ticker: string;
};

export type EarnSuccessParams = {
  assetTicker: string;
  strategy: { id: string };
  /** "allocate" unless given. */
  mode?: EarnMode;
  /** Already formatted; there when the asset was bought first. */
  spendAmount?: string;
  nativeAmount?: string;
  /** The asset was bought, and could not be put to earn. */
  allocationFailed?: boolean;
  /** The strategy has it, and is slow to take it in or to let it go. */
  isPending?: boolean;
  /** When the strategy lets go of what was taken out, in milliseconds since the epoch. */
  lockedUntil?: number;
};

export type IposSuccessParams = {
  receiveAsset?: string;
  /** In US dollars. */
  amount: string;
  ipoId: string;
};

export type DexSuccessParams = {
  amount: {
    value: string;
    asset: string;
    assetClass: string;
    semantic: 'buy_spend' | 'sell_spend';
  };
  tokenId: string;
  tokenName: string;
  orderId: string;
};

export type SuccessSheetParams =
  | ({ flow: 'Futures' } & FuturesSuccessParams)
  | ({ flow: 'Trade' } & TradeSuccessParams)
  | ({ flow: 'Earn' } & EarnSuccessParams)
  | ({ flow: 'Ipos' } & IposSuccessParams)
  | ({ flow: 'Dex' } & DexSuccessParams);
