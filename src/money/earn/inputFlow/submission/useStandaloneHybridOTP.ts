import { useLoginWithEmail } from '@frontend/hybrid-earn-sdk';
import { useSendWalletCode } from '../../../../components/walletLogin';

/** E-mails the code for the vaults' wallet. */
export const useStandaloneHybridOTP = () => useSendWalletCode(useLoginWithEmail().sendCode);
