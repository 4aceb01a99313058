import { standInForProvider } from '@frontend/linking';
import { requireOptionalNativeModule } from 'expo';
import { developmentPage } from './developmentPage.standIn';
import type { IdealModule } from './idealModule';

export { isBraintreeMobileError as isIdealPaymentError } from '@frontend/funding-sdk';
export { makeIdealPaymentRequest } from './idealModule';

export const idealSdkClient: IdealModule =
  requireOptionalNativeModule<IdealModule>('VorlanIdeal') ?? standInForProvider(developmentPage);
