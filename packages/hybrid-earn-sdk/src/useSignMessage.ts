import {
  authorizeRequest,
  parseWalletRequest,
  type WalletRequest,
} from '@frontend/embedded-wallet';
import { useMutation } from '@tanstack/react-query';
import { wallet } from './privyClient';

const WALLET_CALL = /\/wallets\/[^/]+\/rpc$/;

/** The backend may have written the request before it knew which wallet would answer. */
export const addressToWallet = (request: WalletRequest, walletId?: string): WalletRequest =>
  request.url && walletId
    ? { ...request, url: request.url.replace(WALLET_CALL, () => `/wallets/${walletId}/rpc`) }
    : request;

interface Message {
  message: string | WalletRequest;
  walletId?: string;
}

/** Signs a request to the wallet service, and gives only the signature. */
export function useSignMessage() {
  const signMessageMutation = useMutation({
    mutationFn: async ({ message, walletId }: Message) => {
      const request = addressToWallet(parseWalletRequest(message), walletId);
      return (await authorizeRequest(wallet, request)).signature;
    },
  });
  return { signMessage: signMessageMutation.mutateAsync, signMessageMutation };
}
