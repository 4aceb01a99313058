import { useAsyncMutex } from '@frontend/hooks';
import { useLoginWithEmail } from './dexPrivy';

/** E-mails the code for the wallet, one at a time. */
export function useStandaloneDexTradeOtp() {
  const { sendCode, sendCodeMutation } = useLoginWithEmail();
  const { withMutex } = useAsyncMutex();
  return {
    isPending: sendCodeMutation.isPending,
    async sendCode(email: string): Promise<void> {
      if (email) await withMutex(() => sendCode(email));
    },
  };
}
