export { appConfig } from './appConfig';
export { GOOGLE_PAY_USE_TEST_ENV, isDev, isUat } from './buildFlags';
export { useDeviceCountry, useDeviceState } from './region';
export { serviceKeys } from './serviceKeys';
export { socketAddresses } from './socketAddresses';
