import { accountSettingsSelector } from '@frontend/monorepo-user-account-legacy';
import { otaUpdates } from '@frontend/ota-updates-manager';
import { useSelector } from 'react-redux';

/** Whether this customer may look for updates by hand. */
export function useIsOtaUpdatesEligible(): boolean {
  const settings = useSelector(accountSettingsSelector);
  return otaUpdates.isEnabled && Boolean(settings?.vorlan_labs || settings?.vorlan_labs_eligible);
}
