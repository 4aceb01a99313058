import { useQuery } from '@tanstack/react-query';
import { useFundingSDKContext, type WalletPayCapabilities } from '../../context';

const never = async () => false;

const withoutWallets = (): WalletPayCapabilities => ({
  checkApplePayAvailability: never,
  checkGooglePayAvailability: never,
});

export function useWalletPayCapabilities() {
  // The compiler takes no hook that is handed in; the host's is the same at every render.
  'use no memo';
  const { useWalletPay = withoutWallets } = useFundingSDKContext().sdkHooks ?? {};
  const { checkApplePayAvailability, checkGooglePayAvailability } = useWalletPay();
  return useQuery({
    queryKey: ['walletPayCapabilities'],
    queryFn: async () => ({
      canUseApplePay: await checkApplePayAvailability?.(),
      canUseGooglePay: await checkGooglePayAvailability?.(),
    }),
  });
}
