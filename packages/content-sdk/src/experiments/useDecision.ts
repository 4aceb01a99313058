import { ownValue } from '@frontend/templating-engine';
import { createContext, useContext, useEffect, useEffectEvent } from 'react';
import { getDecision, sendImpressionEvent } from './experimentation';
import { useExperimentationState } from './experimentationState';

/** From flag key to the variation that everybody below this point of the screen sees. */
export const ForcedVariationsContext = createContext<Readonly<Record<string, string>>>({});

export interface Decision {
  variationKey: string | undefined;
  isReady: boolean;
  error: string | undefined;
  forcedVariationKey: string | undefined;
}

export function useDecision(flagKey: string, onError?: (error: string) => void): Decision {
  const state = useExperimentationState();
  const forced = ownValue(useContext(ForcedVariationsContext), flagKey);
  const forcedVariationKey = typeof forced === 'string' ? forced : undefined;
  const canDecide = state.isReady && !state.error;
  const lookup = canDecide ? getDecision(flagKey, forcedVariationKey) : {};
  const error = state.error ?? lookup.error;

  const reportError = useEffectEvent((failure: string) => onError?.(failure));

  useEffect(() => {
    if (error) reportError(error);
  }, [error]);

  useEffect(() => {
    if (!canDecide) return;
    void sendImpressionEvent(flagKey, forcedVariationKey, (failure) => reportError(failure));
  }, [canDecide, flagKey, forcedVariationKey]);

  return { variationKey: lookup.variationKey, isReady: state.isReady, error, forcedVariationKey };
}
