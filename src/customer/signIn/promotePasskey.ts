import { hasSeenPasskeyPromotionInLast30Days, isPasskeySupported } from '@frontend/security-mobile';
import { openOverTabs } from '../../base/navigation';

/** A step that the sign-in has opened comes first. */
export function promotePasskeyAfterDeviceApproval(): void {
  if (isPasskeySupported() && !hasSeenPasskeyPromotionInLast30Days()) {
    openOverTabs('PasskeyPromotionAfterDeviceApproval', undefined);
  }
}
