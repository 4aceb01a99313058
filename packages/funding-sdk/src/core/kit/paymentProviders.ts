/**
 * Describes the payment sheets that a host plugs in, and sorts the errors that come out of them.
 * Each entry of the hooks table is itself a React hook, so it is called while rendering, and the
 * functions it returns are called later. An iDEAL approval's payment id and nonce are what
 * `updateDeposit` takes, together with the asset.
 */
export interface IdealDepositParams {
  method?: string;
  amount: string;
  asset: string;
  givenName?: string;
  surname?: string;
  country?: string;
  accountId?: string | null;
  otp?: string | null;
  otpId?: string | null;
}

type IdealApproval = { paymentId: string; nonce: string };
type BraintreeError = { code: string; message?: unknown };

/** The host's way to the providers' own sheets. */
export interface PaymentProviderHooks {
  useConnectPayPal: () => {
    isLoading: boolean;
    getDeviceData(clientToken: string, riskCorrelationId: string): Promise<{ device_data: string }>;
    /** Rejects with "USER_EXIT_FLOW" when the customer closes the sheet. */
    getNonceToken(clientToken: string): Promise<{ nonce_token: string }>;
  };
  useIdealDeposit: () => (
    clientToken: string,
    params: IdealDepositParams,
  ) => Promise<IdealApproval>;
  useIdealClients: () => {
    idealApiClient: {
      initializeAccount(asset: string, accountId?: string): Promise<string | undefined>;
      updateDeposit(deposit: IdealApproval & { accountId?: string; asset: string }): Promise<void>;
    };
    idealLogger: {
      logPaymentError(error: BraintreeError): void;
      logUnknownError(error: unknown): void;
    };
  };
}

/**
 * The null test is needed because `typeof null` is also "object", and `in` would throw on it.
 */
const hasCode = (error: unknown): error is BraintreeError & { name?: unknown } =>
  typeof error === 'object' && error !== null && 'code' in error && typeof error.code === 'string';

export const isBraintreeWebError = (error: unknown): error is BraintreeError =>
  hasCode(error) && error.name === 'BraintreeError';

/**
 * Looser than the web test: a web error with a text message passes here too, so the order of the
 * two checks matters.
 */
export const isBraintreeMobileError = (error: unknown): error is BraintreeError =>
  hasCode(error) && (error.message === undefined || typeof error.message === 'string');
