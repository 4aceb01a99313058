import { hasSeenPasskeyPromotionInLast30Days, isPasskeySupported } from '@frontend/security-mobile';
import { navigationRef, openRoute } from '../../base/navigation';

/** Only over the home tab: a step that the sign-in has opened comes first. */
export function promotePasskeyAfterDeviceApproval(): void {
  const isHome = navigationRef.current?.getRootState()?.routes.at(-1)?.name === 'HomeTabs';
  if (isHome && isPasskeySupported() && !hasSeenPasskeyPromotionInLast30Days()) {
    openRoute('PasskeyPromotionAfterDeviceApproval');
  }
}
