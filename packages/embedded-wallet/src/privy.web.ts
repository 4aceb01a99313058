import type { CreateWalletService } from './types';

async function refuse(): Promise<never> {
  throw new Error('The wallet service is for phones only');
}

/** The service's library is for phones only, and no stand-in may take its place. */
export const createPrivyService: CreateWalletService | undefined = () => ({
  getAccessToken: refuse,
  getUser: refuse,
  sendCode: refuse,
  loginWithCode: refuse,
  loginWithAuthToken: refuse,
  logout: refuse,
  signWithUserKey: refuse,
  generateAuthorizationSignature: refuse,
});
