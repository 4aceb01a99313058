import {
  type DerivedEarnMode,
  type EarnAllocation,
  type EarnStrategy,
  useDerivedEarnMode,
  useStakingForm,
} from '@frontend/earn-sdk';
import { useRequiredContext } from '@frontend/hooks';
import { createContext, type ReactNode, useState } from 'react';
import type { EarnFlowParams } from './params';

/** What the customer has chosen so far. */
export interface EarnDraft {
  /** In units of the strategy's asset. */
  nativeAmount: string;
  /** Money that buys the asset first. */
  spendAmount?: string;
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

export function EarnFlowProvider({ params, strategy, children }: Props) {
  const { allocations } = useStakingForm();
  const [draft, setDraft] = useState<EarnDraft>({ nativeAmount: params.nativeAmount ?? '' });
  const flow = {
    ...params,
    strategy,
    allocation: allocations.find(({ strategy_id }) => strategy_id === strategy.id),
    derivedMode: useDerivedEarnMode({ mode: params.mode, strategy }),
    draft,
    setDraft,
  };
  return <EarnFlowContext value={flow}>{children}</EarnFlowContext>;
}
