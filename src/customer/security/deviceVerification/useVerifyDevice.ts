/*
 * Supplies the package's device check with what it can't know: how to open this app's verification
 * screens and what the toasts say. Callers get the package's result unchanged.
 */
import { useVerifyDevice as usePackageVerifyDevice } from '@frontend/security-mobile';
import { useRootNavigation } from '../../../base/navigation';
import { useTranslation } from './texts';

export function useVerifyDevice() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  return usePackageVerifyDevice({
    // Names no inner screen, so the router begins at its initial one, VerifyDeviceStart.
    navigateToDeviceVerification: () => navigation.navigate('VerifyDevice'),
    translations: {
      deviceVerifiedSuccessfullyToast: {
        text: t('VERIFY_DEVICE.USE_VERIFY_DEVICE.DEVICE_VERIFIED_SUCCESSFULLY_TOAST.TEXT'),
      },
      manualVerificationStartedToast: {
        text: t('VERIFY_DEVICE.USE_VERIFY_DEVICE.MANUAL_VERIFICATION_STARTED_TOAST.TEXT'),
      },
    },
  });
}
