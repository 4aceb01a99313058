import type { CreateWalletService } from './types';

async function refuse(): Promise<never> {
  throw new Error('There is no wallet service here');
}

/** Nobody can log in, so nothing is ever signed. */
export const createAbsentWalletService: CreateWalletService = () => ({
  getAccessToken: async () => null,
  getUser: async () => null,
  sendCode: refuse,
  loginWithCode: refuse,
  loginWithAuthToken: refuse,
  logout: async () => {},
  signWithUserKey: refuse,
  generateAuthorizationSignature: refuse,
});
