import { useStandaloneDexTradeOtp, useUser } from '@frontend/dex-trading';
import { useAsyncMutex } from '@frontend/hooks';
import { accountSettingsSelector } from '@frontend/monorepo-user-account-legacy';
import { useSelector } from 'react-redux';
import { toCallbackParam, useRootNavigation } from '../../../base/navigation';
import { useSendWalletCode } from '../../../components/walletLogin';
import { hasDexWallet } from '../../../markets/balances';

/** E-mails the code for the on-chain wallet. */
export const useSendDexWalletCode = () => useSendWalletCode(useStandaloneDexTradeOtp().sendCode);

/** Only the owner of the wallet can trade from it: who isn't logged in to it does so first. */
export function useEnterWallet() {
  const navigation = useRootNavigation();
  const email = useSelector(accountSettingsSelector)?.email ?? '';
  const { userQuery } = useUser();
  const { sendCode } = useSendDexWalletCode();
  const { withMutex, isExecuting } = useAsyncMutex();

  async function enter(onEntered: () => void) {
    const { data } = await userQuery.refetch();
    // The customer may have gone back meanwhile.
    if (!navigation.isFocused()) return;
    if (data?.user.id) {
      hasDexWallet.set(true);
      return onEntered();
    }
    const sentTo = await sendCode(email);
    if (sentTo) {
      navigation.navigate('DexWalletCode', {
        email: sentTo,
        onEntered: toCallbackParam(onEntered),
      });
    }
  }
  return {
    enterWallet: (onEntered: () => void) => void withMutex(() => enter(onEntered)),
    isEntering: isExecuting,
  };
}
