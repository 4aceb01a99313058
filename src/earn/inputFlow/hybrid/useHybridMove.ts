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
};

/** Moves an amount into a vault or out of it. What a failed attempt converted stays converted. */
export function useHybridMove({ quoteId, onOutcome }: Options) {
  const { mode, strategy } = useEarnFlow();
  const strategyId = strategy.id;
  const { allocateToHybridStrategy } = useAllocateToHybridStrategy({ strategyId });
  const { deallocateHybridStrategy } = useDeallocateHybridStrategy({ strategyId });
  const isConverted = useRef(false);
  return useStrategyMove<string>({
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
      if (examined.status === 'failed' && examined.error instanceof OnlyConvertedError) {
        isConverted.current = true;
      }
      return examined;
    },
    onOutcome,
  });
}
