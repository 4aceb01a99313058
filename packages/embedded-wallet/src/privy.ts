import type Privy from '@privy-io/js-sdk-core';
import { digest, randomUUID } from 'expo-crypto';
import { openSigningPage } from './signingPage';
import type { CreateWalletService } from './types';
import { WrongCodeError } from './WrongCodeError';

const NO_WALLET_ON_LOGIN = {
  embedded: { ethereum: { createOnLogin: 'off' }, solana: { createOnLogin: 'off' } },
} as const;

const TOO_MANY_REQUESTS = 429;

/** The library's other errors, such as those of the network, have no status. */
function rethrowRefusal(error: Error & { status?: number }): never {
  const { status = 0, message } = error;
  const isRefusal = status >= 400 && status < 500 && status !== TOO_MANY_REQUESTS;
  throw isRefusal ? new WrongCodeError(message) : error;
}

/** The library comes with those of every chain, so it is loaded when the wallet is first asked. */
export const createPrivyService: CreateWalletService = (ids, storage) => {
  let connection: Promise<Privy> | undefined;

  async function connect(): Promise<Privy> {
    const { default: Client } = await import('@privy-io/js-sdk-core');
    // What a phone's script engine lacks, and the app's id, are settings that its types leave out.
    const options = { ...ids, storage, crypto: { digest, randomUUID } };
    const client = new Client(options);
    await client.initialize();
    return client;
  }

  function getClient(): Promise<Privy> {
    connection ??= connect().catch((error) => {
      connection = undefined;
      throw error;
    });
    return connection;
  }

  return {
    getAccessToken: async () => (await getClient()).getAccessToken(),
    getUser: async () => (await getClient()).user.get(),
    async sendCode(email) {
      await (await getClient()).auth.email.sendCode(email);
    },
    async loginWithCode({ email, code }) {
      const { auth } = await getClient();
      await auth.email
        .loginWithCode(email, code, 'login-or-sign-up', NO_WALLET_ON_LOGIN)
        .catch(rethrowRefusal);
    },
    async loginWithAuthToken(token) {
      await (await getClient()).auth.customProvider.syncWithToken(token);
    },
    async logout() {
      await (await getClient()).auth.logout();
    },
    async signWithUserKey(input) {
      const client = await getClient();
      const page = await openSigningPage(client);
      try {
        return await client.embeddedWallet.signWithUserSigner(input);
      } finally {
        page.remove();
      }
    },
    async generateAuthorizationSignature(sign, request) {
      const { generateAuthorizationSignature } = await import('@privy-io/js-sdk-core');
      // Comes from the backend, which wrote it for this service.
      return generateAuthorizationSignature(sign, request as never);
    },
  };
};
