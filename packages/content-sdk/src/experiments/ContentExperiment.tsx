import type { ReactNode } from 'react';
import type { ContentComponent } from '../client/content';
import { useDecision } from './useDecision';

export interface ContentVariation {
  _type: string;
  variationKey: string;
  children: readonly ContentComponent[];
}

interface ContentExperimentProps {
  flagKey: string;
  variations: readonly ContentVariation[];
  renderContent: (children: readonly ContentComponent[]) => ReactNode;
  onError?: (error: string) => void;
}

export function ContentExperiment({
  flagKey,
  variations,
  renderContent,
  onError,
}: ContentExperimentProps) {
  const { variationKey, isReady, error, forcedVariationKey } = useDecision(flagKey, onError);
  if (!isReady && !error && !forcedVariationKey) return null;
  const chosenKey = forcedVariationKey ?? variationKey ?? 'off';
  if (chosenKey === 'all') return renderContent(variations.flatMap(({ children }) => children));
  const chosen = variations.find(
    (variation) => variation._type === 'contentVariation' && variation.variationKey === chosenKey,
  );
  return chosen ? renderContent(chosen.children) : null;
}
