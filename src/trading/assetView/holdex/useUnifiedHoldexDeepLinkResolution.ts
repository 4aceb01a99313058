/*
 * Combines one feature flag with the equities and tokenized offers into a redirect and an intro
 * decision.
 */
import { useIsUnifiedEquitiesHoldexEnabled } from '@frontend/trade-foundation';
import {
  isAwaitingOffer,
  useIsEquitiesEnabled,
  useTokenizedAssetsConfig,
} from '../../../markets/markets';

/** Whether links to shares, and to their introductions, lead to the experience that unites both kinds. */
export function useUnifiedHoldexDeepLinkResolution({ includeOnboardingFlag = false } = {}) {
  const isFlagOn = useIsUnifiedEquitiesHoldexEnabled();
  const equities = useIsEquitiesEnabled();
  const tokenized = useTokenizedAssetsConfig();
  const isAwaitingEquities = includeOnboardingFlag ? equities.isLoading : isAwaitingOffer(equities);
  const isUnified = isFlagOn && equities.enabled && tokenized.enabled;
  // With the flag off the answer is already no, so nothing counts as loading. While `isLoading` is
  // true, a false answer may still change. The intro also needs `includeOnboardingFlag`, which is
  // off by default.
  return {
    isLoading: isFlagOn && (isAwaitingEquities || tokenized.isLoading),
    shouldRedirectToUnifiedHoldex: isUnified,
    shouldOpenUnifiedHoldexIntro:
      includeOnboardingFlag && isUnified && (equities.canOnboard || tokenized.canOnboard),
  };
}
