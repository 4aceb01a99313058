import { CheckCircle, WarningCircle } from '@frontend/design-system-icons';
import { OtherAction, ToastService } from '@frontend/design-system-ui-kit-mobile';
import { useAsyncMutex } from '@frontend/hooks';
import { requestOptions } from '../initiator';
import { resendDeviceApproval } from '../operations';
import { isTooManyRequests } from '../sign-in/readSignInFailure';
import { useTranslation } from '../texts';

export function ResendApprovalButton({ token }: { token: string }) {
  const { t } = useTranslation();
  const { withMutex, isExecuting } = useAsyncMutex();
  const resend = async () => {
    try {
      await resendDeviceApproval({ payload: { token }, options: requestOptions });
      ToastService.show({ tone: 'positive', icon: CheckCircle, title: t('DEVICE_APPROVAL.SENT') });
    } catch (error) {
      ToastService.show({
        tone: 'negative',
        icon: WarningCircle,
        title: t('DEVICE_APPROVAL.NOT_SENT'),
        text: t(
          isTooManyRequests(error) ? 'DEVICE_APPROVAL.TOO_MANY' : 'DEVICE_APPROVAL.TRY_LATER',
        ),
      });
    }
  };
  return (
    <OtherAction
      loading={isExecuting}
      onPress={() => withMutex(resend)}
      text={t('DEVICE_APPROVAL.RESEND')}
    />
  );
}
