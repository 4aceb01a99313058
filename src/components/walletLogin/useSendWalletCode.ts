import { WarningCircle } from '@frontend/design-system-icons';
import { ToastService } from '@frontend/design-system-ui-kit-mobile';
import { useAsyncMutex } from '@frontend/hooks';
import { useTranslation } from './texts';

/** E-mails a wallet's code. A failure is told, and goes no further. */
export function useSendWalletCode(send: (email: string) => Promise<unknown>) {
  const { t } = useTranslation();
  const { withMutex, isExecuting } = useAsyncMutex();
  return {
    isPending: isExecuting,
    /** Whether it is on its way. */
    async sendCode(email: string): Promise<boolean> {
      async function sendOnce() {
        if (!email) throw new Error('There is no address to send the code to');
        await send(email);
        return true;
      }
      return withMutex(sendOnce).then(Boolean, () => {
        ToastService.show({
          direction: 'inline',
          icon: WarningCircle,
          text: t('EARN.HYBRID.OTP.SEND_OTP_FAIL.INSTRUCTION'),
          title: t('EARN.HYBRID.OTP.SEND_OTP_FAIL.TITLE'),
          tone: 'info',
        });
        return false;
      });
    },
  };
}
