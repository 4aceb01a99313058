/*
 * Joins the shared code screen to the login of the vault wallet: the hook's `loginWithCode` checks
 * what is typed, the sender provides the code, and `onEntered` leaves the next step to the caller.
 */
import { useLoginWithEmail } from '@frontend/hybrid-earn-sdk';
import { WalletCodeScreen } from '../../../../components/walletLogin';
import { useStandaloneHybridOTP } from '../submission/useStandaloneHybridOTP';
import { useTranslation } from '../texts';

/** Enters the wallet that holds the vaults. */
export function WalletCodeEntry({ email, onEntered }: { email: string; onEntered: () => void }) {
  const { t } = useTranslation();
  const { loginWithCode } = useLoginWithEmail();
  return (
    <WalletCodeScreen
      body={t('EARN.HYBRID.OTP.BODY', { email })}
      email={email}
      loginWithCode={loginWithCode}
      onEntered={onEntered}
      sender={useStandaloneHybridOTP()}
    />
  );
}
