export interface WalletIds {
  appId: string;
  clientId: string;
  /** By which the service knows the app on a phone. */
  nativeAppIdentifier: string;
}

/** Where the service keeps its login. */
export interface WalletStorage {
  get: (key: string) => string | null;
  set: (key: string, value: string) => void;
  put: (key: string, value: string) => void;
  del: (key: string) => void;
  getKeys: () => string[];
}

export interface WalletUserRecord {
  user: { id: string };
}

export interface Signed {
  signature: string;
}

/** A request to the service's own interface, such as one that moves what the wallet holds. */
export type WalletRequest = { url?: string; [field: string]: unknown };

export type SignMessage = (input: { message: string }) => Promise<Signed>;

/** All that the app asks of the service. */
export interface WalletService {
  /** Nothing while nobody is logged in. */
  getAccessToken: () => Promise<string | null>;
  getUser: () => Promise<WalletUserRecord | null>;
  sendCode: (email: string) => Promise<void>;
  /**
   * Makes the customer's login at the first time, and no wallet: the backend makes those. Rejects
   * with a `WrongCodeError` only if it is the code that is refused.
   */
  loginWithCode: (login: { email: string; code: string }) => Promise<void>;
  loginWithAuthToken: (token: string) => Promise<void>;
  logout: () => Promise<void>;
  signWithUserKey: SignMessage;
  /** Proves to the service that the wallet's owner agrees with the request. */
  generateAuthorizationSignature: (sign: SignMessage, request: WalletRequest) => Promise<Signed>;
}

export type CreateWalletService = (ids: WalletIds, storage: WalletStorage) => WalletService;
