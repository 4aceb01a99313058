/*
 * Turns a quoted trade into two things: the parameters that execute the order and the context for
 * its success message. Both take their funding source from the quote, not from what the form asked
 * for.
 */
import {
  type DexExecutionParams,
  DexFundingSource,
  type DexQuote,
  type DexToken,
} from '@frontend/dex-trading';
import type { AssetReference } from '@frontend/trading-utils';
import type { DexSuccessParams } from '../../trade';

export type DexTradeType = 'buy' | 'sell';

interface Trade {
  quote: Pick<DexQuote, 'id' | 'fundingSource' | 'estimatedToAmount'>;
  tradeType: DexTradeType;
  token: Pick<DexToken, 'tokenId' | 'name' | 'symbol'>;
  /** In which the amount was typed. */
  inputAsset: AssetReference;
  amount: string;
}

/**
 * Adds what a funding source needs beyond the common fields. A trade of "25" funded with USDC
 * gains usdcAmount "25". A source without an entry adds nothing, since the lookup is optional and
 * spreading undefined is harmless.
 */
const FUNDING: Record<string, (trade: Trade) => Partial<DexExecutionParams>> = {
  [DexFundingSource.Usdc]: ({ amount }) => ({ usdcAmount: amount }),
  [DexFundingSource.Usd]: ({ quote }) => ({ ptlQuoteId: quote.id }),
};

/** What the order takes, and what its success will say. */
export function prepareDexTradeExecution(trade: Trade): {
  executionParams: DexExecutionParams;
  successContext: Omit<DexSuccessParams, 'orderId'> & Pick<DexQuote, 'fundingSource'>;
} {
  const { quote, tradeType, token, inputAsset, amount } = trade;
  const { fundingSource } = quote;
  const { tokenId } = token;
  // A buy reports what was typed: "25" in USDC gives the value "25" and the asset "USDC".
  const spent =
    tradeType === 'buy'
      ? { value: amount, asset: inputAsset.asset }
      : { value: quote.estimatedToAmount, asset: token.symbol || '' };
  return {
    executionParams: {
      swapQuoteId: quote.id,
      fundingSource,
      tokenId,
      ...FUNDING[fundingSource]?.(trade),
    },
    successContext: {
      tokenId,
      fundingSource,
      tokenName: token.name || token.symbol || '',
      amount: {
        ...spent,
        assetClass: inputAsset.asset_class,
        semantic: tradeType === 'sell' ? 'sell_spend' : 'buy_spend',
      },
    },
  };
}
