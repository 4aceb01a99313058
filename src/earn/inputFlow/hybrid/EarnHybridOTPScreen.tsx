/*
 * Asks for the wallet code with the email from the route, then opens the execution with the
 * executeParams that came along, in place of this screen.
 */
import { useRouteParams } from '../../../navigation';
import { useOpenExecution } from '../submission/useConfirmHybrid';
import { WalletCodeEntry } from './WalletCodeEntry';

export function EarnHybridOTPScreen() {
  const { email, executeParams } = useRouteParams<'EarnHybridOTP'>();
  const openExecution = useOpenExecution();
  return (
    <WalletCodeEntry
      email={email}
      onEntered={() => openExecution(executeParams, { replaces: true })}
    />
  );
}
