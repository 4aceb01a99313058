import { EarnMode } from '@frontend/earn-sdk';
import {
  useAllocateToHybridStrategy,
  useDeallocateHybridStrategy,
} from '@frontend/hybrid-earn-sdk';
import { useRef } from 'react';
import { useEarnFlow } from '../EarnFlowContext';
import { findOutWhetherConverted, OnlyConvertedError } from '../submission/conversionOutcome';
import { useStrategyMove } from '../submission/useStrategyMove';

type Options = Pick<Parameters<typeof useStrategyMove<string>>[0], 'onOutcome'> & {
  /** Of the conversion that pays for it. */
  quoteId?: string;
  /** In seconds. */
  quoteExpiresAt?: number;
};

/** Moves an amount into a vault or out of it. What a failed attempt converted stays converted. */
export function useHybridMove({ quoteId, quoteExpiresAt, onOutcome }: Options) {
  const { mode, strategy } = useEarnFlow();
  const strategyId = strategy.id;
  const { allocateToHybridStrategy } = useAllocateToHybridStrategy({ strategyId });
  const { deallocateHybridStrategy } = useDeallocateHybridStrategy({ strategyId });
  const isConverted = useRef(false);
  const isCancelled = useRef(false);
  const move = useStrategyMove<string>({
    move: { mode, strategyId },
    send: (amount) =>
      mode === EarnMode.allocate
        ? allocateToHybridStrategy({
            amount,
            quote_id: isConverted.current ? undefined : quoteId,
          })
        : deallocateHybridStrategy({ amount }),
    async examine(verdict) {
      const examined = await findOutWhetherConverted(verdict, quoteId);
      if (examined.status === 'failed') {
        if (examined.error instanceof OnlyConvertedError) isConverted.current = true;
        else isCancelled.current = quoteId !== undefined;
      }
      return examined;
    },
    onOutcome,
  });
  return {
    ...move,
    /** Whether an attempt now would need another price than the one that was agreed to. */
    needsNewQuote: () =>
      !isConverted.current &&
      (isCancelled.current ||
        (quoteExpiresAt !== undefined && quoteExpiresAt * 1000 <= Date.now())),
  };
}
