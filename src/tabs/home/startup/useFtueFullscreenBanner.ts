import { useLatestCallback, useListenAppActiveState } from '@frontend/hooks';
import { navigationRef } from '../../../base/navigation';
import { useHasAnyBalanceWithLoading } from '../../../markets/balances';

import {
  ftueBannerLastSeen,
  useFtueBannerType,
  useShouldRenderFtueFullScreenBanner,
} from './ftueBanner';

/** Reminds a customer without a balance of their next step as they come back to the app. */
export function useFtueFullscreenBanner(): void {
  const shouldRender = useShouldRenderFtueFullScreenBanner();
  // Nothing is fetched for a reminder that isn't due, and there is no type while the verification
  // state is unknown.
  const ftueBannerType = useFtueBannerType({ enabled: shouldRender });
  const { refetch } = useHasAnyBalanceWithLoading({ enabled: ftueBannerType !== undefined });

  const open = useLatestCallback(() => {
    if (!ftueBannerType || !shouldRender) return;
    ftueBannerLastSeen.set(new Date().toISOString());
    navigationRef.current?.navigate('FtueFullScreenBanner', { ftueBannerType });
  });
  useListenAppActiveState(async () => {
    if (!ftueBannerType || !shouldRender) return;
    // Their money may have come in meanwhile.
    const { data: hasBalance } = await refetch({ cancelRefetch: false });
    if (hasBalance === false) open();
  });
}
