/*
 * Wraps the device's wallet module for the rest of the app. Creating the service reads
 * availability and sets the module up, and the shared instance at the end does so on import.
 * Authorization answers are brought into one form and stripped of a detail before they are
 * returned.
 */
import { trackingPlan } from '@frontend/monorepo-tracking-legacy';
import { GOOGLE_PAY_USE_TEST_ENV } from '../../../base/config';
import { createDeviceWallet } from './wallet/deviceWallet';
import type {
  AuthorizationRequest,
  AuthorizationResponse,
  CanPayRequest,
  WalletPayModule,
} from './wallet/walletPayModule';

export class WalletPayService {
  /** As it was at the start; `canPay` tells how things stand now. */
  readonly available: boolean;

  constructor(private readonly wallet: WalletPayModule) {
    this.available = wallet.getConstants().available;
    wallet.setup({ isTestEnv: GOOGLE_PAY_USE_TEST_ENV });
  }

  async authorize(request: AuthorizationRequest): Promise<AuthorizationResponse> {
    const response = await this.wallet.authorize(request);
    // The module may answer with JSON text or with an object. Text that can't be parsed makes the
    // returned promise reject.
    if (typeof response === 'string' && response !== '') {
      return this.sanitizeAuthorizationResponse(JSON.parse(response));
    }
    const { googlePayMID } = request;
    if (googlePayMID) void trackingPlan.walletPayServiceAuthorize({ googlePayMID });
    return this.sanitizeAuthorizationResponse(typeof response === 'string' ? undefined : response);
  }

  canPay(request: CanPayRequest): Promise<boolean> {
    return this.wallet.canPay(request);
  }

  /** Takes the customer out of the app. */
  openSetup(): void {
    this.wallet.openSetup();
  }

  dismiss(): void {
    this.wallet.dismiss();
  }

  /**
   * Changes the object it is given and returns that same object. Where `paymentMethodData` or
   * `info` is missing, nothing is deleted.
   */
  sanitizeAuthorizationResponse(response: AuthorizationResponse): AuthorizationResponse {
    if (response && 'paymentMethodData' in response) {
      delete response.paymentMethodData?.info?.assuranceDetails;
    }
    return response;
  }
}

export const walletPayService = new WalletPayService(createDeviceWallet());
