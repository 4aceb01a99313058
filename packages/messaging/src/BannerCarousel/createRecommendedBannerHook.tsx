import type { ComponentType, ReactElement } from 'react';
import { type Dismissible, useDismissible } from '../dismissals';

interface RecommendedBanner extends Dismissible {
  useIsRecommended: () => boolean;
  Banner: ComponentType<{ onDismiss: () => void }>;
}

/**
 * A hook that gives an entry of `RecommendedBannersCarousel`: the banner, or nothing when it does
 * not suit the customer or was closed. A banner that hid itself would leave an empty page.
 */
export function createRecommendedBannerHook({
  useIsRecommended,
  Banner,
  ...dismissible
}: RecommendedBanner) {
  // biome-ignore lint/correctness/noComponentHookFactories: the factory runs once, as a module loads
  return function useRecommendedBanner(): ReactElement | null {
    const isRecommended = useIsRecommended();
    const { dismissed, onDismiss } = useDismissible(dismissible);
    return isRecommended && !dismissed ? <Banner onDismiss={onDismiss} /> : null;
  };
}
