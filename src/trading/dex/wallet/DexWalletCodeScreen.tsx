/*
 * Asks for the code that useEnterWallet had e-mailed, and then carries on with what the customer
 * was about to do. The address and the continuation both arrive as route params, and callbackOf
 * turns the latter back into a function.
 */
import { useLoginWithEmail } from '@frontend/dex-trading';
import { closeThen, useIsMounted } from '@frontend/hooks';
import { callbackOf, useRootNavigation, useRouteParams } from '../../../base/navigation';
import { WalletCodeScreen } from '../../../components/walletLogin';
import { hasDexWallet } from '../../../markets/balances';

import { useTranslation } from '../texts';
import { useSendDexWalletCode } from './useEnterWallet';

export function DexWalletCodeScreen() {
  const { t } = useTranslation();
  const navigation = useRootNavigation();
  const { email, onEntered } = useRouteParams<'DexWalletCode'>();
  const { loginWithCode } = useLoginWithEmail();
  const isOpen = useIsMounted();

  function goOn() {
    // Whoever has gone back, or signed out, is led nowhere.
    if (!isOpen()) return;
    // Set before the screen closes, so that whatever onEntered opens already finds the wallet
    // marked as present.
    hasDexWallet.set(true);
    closeThen(navigation, callbackOf(onEntered));
  }
  return (
    <WalletCodeScreen
      body={t('DEX.WALLET.CODE_BODY', { email })}
      email={email}
      loginWithCode={loginWithCode}
      onEntered={goOn}
      sender={useSendDexWalletCode()}
    />
  );
}
