/*
 * Asks for the wallet code and then opens the execution with the params it was given, in place of
 * this screen.
 */
import { useRouteParams } from '../../../../base/navigation';
import { useOpenPurchase } from '../submission/useConfirmHybrid';
import { WalletCodeEntry } from './WalletCodeEntry';

export function EarnHybridOTPScreen() {
  const { email, executeParams } = useRouteParams<'EarnHybridOTP'>();
  const openPurchase = useOpenPurchase();
  return (
    <WalletCodeEntry
      email={email}
      onEntered={() => openPurchase(executeParams, { replaces: true })}
    />
  );
}
