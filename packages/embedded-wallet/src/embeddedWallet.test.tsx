import { createSecretStorage } from '@frontend/keychain';
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react';
import type { ReactNode } from 'react';
import {
  createWalletClient,
  useWalletAuthorizationSignature,
  useWalletLoginWithEmail,
  useWalletUser,
} from '.';
import { createLocalWalletService } from './localWalletService.standIn';
import type { CreateWalletService } from './types';

const ids = { appId: '', clientId: '', nativeAppIdentifier: 'app' };
const ana = { email: 'ana@vorlan.test', code: '123456' };

test('the login outlasts a restart, apart from that of another wallet', async () => {
  const store = createSecretStorage('test');
  const open = (keyPrefix?: string) => createWalletClient({ store, keyPrefix, ids });
  await open('dex:').loginWithCode(ana);
  expect(store.getAllKeys()).toEqual(['dex:local:login']);
  expect(await open('dex:').getUser()).toEqual({ user: { id: 'local:ana@vorlan.test' } });
  expect(await open('other:').getUser()).toBeNull();
  await expect(open().loginWithCode({ ...ana, code: '12345' })).rejects.toThrow('not valid');
});

test('in a browser, no stand-in takes the place of the real service', async () => {
  const store = createSecretStorage('test');
  const client = createWalletClient({ store, ids: { ...ids, appId: 'real' } });
  await expect(client.loginWithCode(ana)).rejects.toThrow('no wallet service');
});

test('the next customer finds nothing, though the service is out of reach and writes late', async () => {
  const store = createSecretStorage('test');
  const writes: (() => void)[] = [];
  const createService: CreateWalletService = (serviceIds, storage) => ({
    ...createLocalWalletService(serviceIds, storage),
    async logout() {
      // The service needs its login to end it.
      expect(storage.get('local:login')).toBe('local:ana@vorlan.test');
      writes.push(() => storage.put('refreshed-token', 'of ana'));
      throw new Error('offline');
    },
  });
  const client = createWalletClient({ store, ids, createService });
  await client.loginWithCode(ana);

  const leaving = client.logout();
  expect(store.getAllKeys()).toEqual([]);
  await expect(leaving).rejects.toThrow('offline');
  for (const write of writes) write();
  expect(store.getAllKeys()).toEqual([]);
  expect(await client.getAccessToken()).toBeNull();
});

test('the hooks follow the login, and sign a request that comes as text', async () => {
  const client = createWalletClient({ store: createSecretStorage('test'), ids });
  const queryClient = new QueryClient();
  const wrapper = ({ children }: { children: ReactNode }) => (
    <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
  );
  const wallet = { getClient: () => client, userKey: ['privy', 'user'] };
  const { result } = renderHook(
    () => ({
      user: useWalletUser(wallet),
      email: useWalletLoginWithEmail(wallet),
      authorization: useWalletAuthorizationSignature(wallet),
    }),
    { wrapper },
  );
  await waitFor(() => expect(result.current.user.userQuery.isSuccess).toBe(true));
  expect(result.current.user.isAuthenticated).toBe(false);

  await act(() => result.current.email.loginWithCode(ana));
  await waitFor(() => expect(result.current.user.isAuthenticated).toBe(true));
  const signed = await act(() =>
    result.current.authorization.authorizationSignature({ message: '{"url":"/wallets/1/rpc"}' }),
  );
  expect(signed).toEqual({ payload: { url: '/wallets/1/rpc' }, signature: expect.any(String) });

  await act(() => result.current.user.logout.mutateAsync());
  await waitFor(() => expect(result.current.user.isAuthenticated).toBe(false));
});
