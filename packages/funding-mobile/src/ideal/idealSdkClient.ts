import { standInForProvider } from '@frontend/linking';
import { requireOptionalNativeModule } from 'expo';
import { developmentPage } from './developmentPage.standIn';
import type { IdealModule } from './idealModule';

export { isBraintreeMobileError as isIdealPaymentError } from '@frontend/funding-sdk';
export { makeIdealPaymentRequest } from './idealModule';

const ideal = requireOptionalNativeModule<IdealModule>('VorlanIdeal') ?? developmentPage;

export const isIdealAvailable = ideal !== undefined;

export const idealSdkClient: IdealModule = standInForProvider(ideal);
