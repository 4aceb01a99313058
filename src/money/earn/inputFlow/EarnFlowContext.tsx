import {
  type DerivedEarnMode,
  type EarnAllocation,
  EarnMode,
  type EarnStrategy,
  getMaximumDeallocationAmount,
  useDerivedEarnMode,
  useStakingForm,
} from '@frontend/earn-sdk';
import { toPlainText } from '@frontend/formatting-core';
import { useRequiredContext } from '@frontend/hooks';
import type { AssetAmount } from '@frontend/trading-utils';
import { createContext, type ReactNode, useState } from 'react';
import type { EarnFlowParams } from './params';

/** What the customer has chosen so far. */
export interface EarnDraft {
  /** In units of the strategy's asset. */
  nativeAmount: string;
  /** Money that buys the asset first. */
  spend?: AssetAmount;
  /** By asset, how much of it pays. Others than the strategy's own are converted first. */
  assetsToConvert?: Record<string, number>;
}

interface EarnFlow extends EarnFlowParams {
  strategy: EarnStrategy;
  allocation: EarnAllocation | undefined;
  derivedMode: DerivedEarnMode | undefined;
  draft: EarnDraft;
  setDraft: (draft: EarnDraft) => void;
}

const EarnFlowContext = createContext<EarnFlow | undefined>(undefined);

export const useEarnFlow = () =>
  useRequiredContext(EarnFlowContext, 'A step of the earn flow needs an EarnFlowProvider above it');

interface Props {
  params: EarnFlowParams;
  strategy: EarnStrategy;
  children: ReactNode;
}

/** Whoever empties a strategy may still have some of it on its way out. */
function getFirstAmount({ mode, nativeAmount = '' }: EarnFlowParams, held?: EarnAllocation) {
  if (mode !== EarnMode.deallocate || !held) return nativeAmount;
  const most = getMaximumDeallocationAmount(held);
  return Number(nativeAmount) > most ? (toPlainText(most) ?? '') : nativeAmount;
}

export function EarnFlowProvider({ params, strategy, children }: Props) {
  const { allocations } = useStakingForm();
  const allocation = allocations.find(({ strategy_id }) => strategy_id === strategy.id);
  const [draft, setDraft] = useState<EarnDraft>(() => ({
    nativeAmount: getFirstAmount(params, allocation),
  }));
  const flow = {
    ...params,
    strategy,
    allocation,
    derivedMode: useDerivedEarnMode({ mode: params.mode, strategy }),
    draft,
    setDraft,
  };
  return <EarnFlowContext value={flow}>{children}</EarnFlowContext>;
}
