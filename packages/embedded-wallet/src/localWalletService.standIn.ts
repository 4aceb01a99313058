import type { CreateWalletService, WalletUserRecord } from './types';
import { WrongCodeError } from './WrongCodeError';

const LOGIN = 'local:login';
const CODE = /^\d{6}$/;

/** Stands in for the service: any six digits are a code, and a signature proves nothing. */
export const createLocalWalletService: CreateWalletService = (_ids, storage) => {
  const getUserId = () => storage.get(LOGIN);

  return {
    getAccessToken: async () => getUserId() && `local-token:${getUserId()}`,
    async getUser(): Promise<WalletUserRecord | null> {
      const id = getUserId();
      return id === null ? null : { user: { id } };
    },
    async sendCode(email) {
      if (!email.includes('@')) throw new Error('The e-mail address is not valid');
    },
    async loginWithCode({ email, code }) {
      if (!CODE.test(code)) throw new WrongCodeError('The code is not valid');
      storage.put(LOGIN, `local:${email}`);
    },
    loginWithAuthToken: async (token) => storage.put(LOGIN, `local:${token}`),
    logout: async () => storage.del(LOGIN),
    async signWithUserKey({ message }) {
      const id = getUserId();
      if (id === null) throw new Error('Nobody is logged in to the wallet');
      return { signature: btoa(`${id}:${message.length}`) };
    },
    generateAuthorizationSignature: (sign, request) => sign({ message: JSON.stringify(request) }),
  };
};
