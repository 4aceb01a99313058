import { useEffect } from 'react';
import { AppState } from 'react-native';
import { navigationRef } from '../../../base/navigation';
import { useHasAnyBalance } from '../../../markets/balances';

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
  const hasBalance = useHasAnyBalance({ enabled: ftueBannerType !== undefined });

  useEffect(() => {
    if (hasBalance !== false || !ftueBannerType || !shouldRender) return;
    const subscription = AppState.addEventListener('change', (state) => {
      if (state !== 'active') return;
      ftueBannerLastSeen.set(new Date().toISOString());
      navigationRef.current?.navigate('FtueFullScreenBanner', { ftueBannerType });
    });
    return () => subscription.remove();
  }, [hasBalance, ftueBannerType, shouldRender]);
}
