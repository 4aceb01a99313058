/*
 * Gives an inline secondary screen its props, taken from a config that the funding context holds
 * in a ref.
 */
import { useState } from 'react';
import type { OneFundingScreenProps } from '../../../core/kit';
import { useOneFundingInternal } from '../../context';

export function useInlineSecondaryScreen(): OneFundingScreenProps {
  const { inlineSecondaryScreen } = useOneFundingInternal();
  // The ref is read once, on mount, so later changes to it don't reach an open screen.
  const [config] = useState(() => inlineSecondaryScreen._configRef.current);
  // The config is spread last, so an onBack of its own replaces the plain close.
  return { onBack: inlineSecondaryScreen.close, ...config };
}
