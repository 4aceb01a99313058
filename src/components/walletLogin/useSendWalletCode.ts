import { WarningCircle } from '@frontend/design-system-icons';
import { ToastService } from '@frontend/design-system-ui-kit-mobile';
import { useAsyncMutex } from '@frontend/hooks';
import { readSettings, selectResult } from '@frontend/zweb-internal-handlers';
import { useTranslation } from './texts';

/** E-mails a wallet's code. A failure is told, and goes no further. */
export function useSendWalletCode(send: (email: string) => Promise<unknown>) {
  const { t } = useTranslation();
  const { withMutex, isExecuting } = useAsyncMutex();
  return {
    isPending: isExecuting,
    /** Gives the address to which it is on its way. Without the customer's, the account is asked for it. */
    async sendCode(known: string | undefined): Promise<string | undefined> {
      async function sendOnce() {
        const email = known || selectResult(await readSettings()).email;
        if (!email) throw new Error('There is no address to send the code to');
        await send(email);
        return email;
      }
      return withMutex(sendOnce).catch(() => {
        ToastService.show({
          direction: 'inline',
          icon: WarningCircle,
          text: t('EARN.HYBRID.OTP.SEND_OTP_FAIL.INSTRUCTION'),
          title: t('EARN.HYBRID.OTP.SEND_OTP_FAIL.TITLE'),
          tone: 'info',
        });
        return undefined;
      });
    },
  };
}
