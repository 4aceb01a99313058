import { EarnMode } from '@frontend/earn-sdk';
import {
  useAllocateToHybridStrategy,
  useDeallocateHybridStrategy,
} from '@frontend/hybrid-earn-sdk';
import { getApiErrorCode } from '@frontend/monorepo-api-legacy';
import { backendNow } from '@frontend/zweb-request';
import { useState } from 'react';
import { useEarnFlow } from '../EarnFlowContext';
import { OnlyConvertedError } from '../submission/conversionOutcome';
import { MoveFailedError } from '../submission/strategyStatus';
import { useStrategyMove } from '../submission/useStrategyMove';

interface Options {
  nativeAmount: string;
  /** Formatted; there when it was bought just now. */
  spendAmount?: string;
  /** Of the conversion that pays for it. */
  quoteId?: string;
  /** In seconds. */
  quoteExpiresAt?: number;
}

const hasExpired = (error: unknown) => getApiErrorCode(error) === 'Quote expired';

/** Moves an amount into a vault or out of it. What a failed attempt converted stays converted. */
export function useHybridMove({ quoteId, quoteExpiresAt, ...amounts }: Options) {
  const { mode, strategy, setDraft } = useEarnFlow();
  const { allocateToHybridStrategy } = useAllocateToHybridStrategy({ strategyId: strategy.id });
  const { deallocateHybridStrategy } = useDeallocateHybridStrategy({ strategyId: strategy.id });
  const [quote, setQuote] = useState<'open' | 'used' | 'cancelled'>(quoteId ? 'open' : 'used');
  const { nativeAmount: amount } = amounts;
  const openQuoteId = quote === 'used' ? undefined : quoteId;

  const move = useStrategyMove({
    ...amounts,
    quoteId: openQuoteId,
    send: (accountId) =>
      mode === EarnMode.allocate
        ? allocateToHybridStrategy({ amount, quote_id: openQuoteId, accountId })
        : deallocateHybridStrategy({ amount, accountId }),
    onFailure(error) {
      if (error instanceof OnlyConvertedError) {
        setQuote('used');
        // Whoever goes back to the review must not convert a second time.
        setDraft({ nativeAmount: amount });
      } else if (openQuoteId && (error instanceof MoveFailedError || hasExpired(error)))
        setQuote('cancelled');
    },
  });
  return {
    ...move,
    /** Whether an attempt now would need another price than the one that was agreed to. */
    needsNewQuote: () =>
      quote === 'cancelled' ||
      (quote === 'open' && quoteExpiresAt !== undefined && quoteExpiresAt * 1000 <= backendNow()),
  };
}
