import { type QueryKey, useMutation, useQuery, useQueryClient } from '@tanstack/react-query';
import type { WalletRequest, WalletService, WalletUserRecord } from './types';

export interface Wallet {
  getClient: () => WalletService;
  /** Where its customer is cached. */
  userKey: QueryKey;
}

/** The backend sends it as JSON text. */
export const parseWalletRequest = (message: string | WalletRequest): WalletRequest =>
  typeof message === 'string' ? JSON.parse(message) : message;

export async function authorizeRequest({ getClient }: Wallet, message: string | WalletRequest) {
  const payload = parseWalletRequest(message);
  const { signature } = await getClient().generateAuthorizationSignature(
    (input) => getClient().signWithUserKey(input),
    payload,
  );
  return { payload, signature };
}

export function useWalletUser(
  { getClient, userKey }: Wallet,
  { enabled = true }: { enabled?: boolean } = {},
) {
  const queryClient = useQueryClient();
  const userQuery = useQuery({
    networkMode: 'always',
    queryKey: userKey,
    queryFn: async () => ((await getClient().getAccessToken()) ? getClient().getUser() : null),
    staleTime: 0,
    refetchOnMount: 'always',
    enabled,
  });
  const logout = useMutation({
    mutationFn: () => getClient().logout(),
    // The device has forgotten the login, whatever the service answers.
    onSettled: () => void queryClient.setQueryData<WalletUserRecord | null>(userKey, null),
  });
  const user = userQuery.data?.user;
  return { userQuery, logout, isAuthenticated: userQuery.isSuccess && Boolean(user?.id), user };
}

function useInvalidateUser({ userKey }: Wallet) {
  const queryClient = useQueryClient();
  return () => void queryClient.invalidateQueries({ queryKey: userKey });
}

function useWalletLogout(wallet: Wallet) {
  const logoutMutation = useMutation({
    mutationFn: () => wallet.getClient().logout(),
    onSettled: useInvalidateUser(wallet),
  });
  return { logout: logoutMutation.mutateAsync, logoutMutation };
}

export function useWalletLoginWithEmail(wallet: Wallet) {
  const sendCodeMutation = useMutation({
    mutationFn: (email: string) => wallet.getClient().sendCode(email),
  });
  const loginWithCodeMutation = useMutation({
    mutationFn: (login: { email: string; code: string }) => wallet.getClient().loginWithCode(login),
    onSuccess: useInvalidateUser(wallet),
  });
  return {
    sendCode: sendCodeMutation.mutateAsync,
    sendCodeMutation,
    loginWithCode: loginWithCodeMutation.mutateAsync,
    loginWithCodeMutation,
    ...useWalletLogout(wallet),
  };
}

/** The login at the exchange is the wallet's too. */
export function useWalletLoginWithAuthToken(wallet: Wallet) {
  const loginWithAuthTokenMutation = useMutation({
    mutationFn: (token: string) => wallet.getClient().loginWithAuthToken(token),
    onSuccess: useInvalidateUser(wallet),
  });
  return {
    loginWithAuthToken: loginWithAuthTokenMutation.mutateAsync,
    loginWithAuthTokenMutation,
    ...useWalletLogout(wallet),
  };
}

/** Signs a request to the wallet service as the wallet's owner. */
export function useWalletAuthorizationSignature(wallet: Wallet) {
  const mutation = useMutation({
    mutationFn: ({ message }: { message: string | WalletRequest }) =>
      authorizeRequest(wallet, message),
  });
  return { authorizationSignature: mutation.mutateAsync, mutation };
}
