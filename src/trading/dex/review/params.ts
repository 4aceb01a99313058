import type { DexQuoteRequest } from '@frontend/dex-trading';
import type { AssetReference } from '@frontend/trading-utils';
import type { DexTradeType } from '../define/prepareDexTradeExecution';

export interface DexReviewParams {
  tradeType: DexTradeType;
  request: DexQuoteRequest;
  /** In which the customer typed, and what. */
  inputAsset: AssetReference;
  amount: string;
}
