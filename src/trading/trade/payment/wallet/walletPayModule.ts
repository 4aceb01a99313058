export interface CanPayRequest {
  /** The wallet may offer credit cards as well as debit cards. */
  enableCreditCard: boolean;
  googlePayMID?: string;
}

export interface AuthorizationRequest extends CanPayRequest {
  total: string;
  currencyCode: string;
  /** Empty when the account has none. */
  countryCode: string;
}

export interface ApplePayToken {
  version: string;
  data: string;
  signature: string;
  header: object;
}

export interface GooglePayData {
  apiVersion: number;
  apiVersionMinor: number;
  paymentMethodData: { info?: { assuranceDetails?: unknown } };
}

/** Nothing when the customer cancelled. */
export type AuthorizationResponse = ApplePayToken | GooglePayData | null | undefined;

/** What the app needs of a wallet. */
export interface WalletPayModule {
  getConstants(): { available: boolean };
  setup(settings: { isTestEnv: boolean }): void;
  canPay(request: CanPayRequest): Promise<boolean>;
  /** The response may come as its JSON text. */
  authorize(request: AuthorizationRequest): Promise<AuthorizationResponse | string>;
  openSetup(): void;
  dismiss(): void;
}
