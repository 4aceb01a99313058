import { DEVICE_CLASS_TYPE, deviceClass } from '@frontend/device-info';

/** How long live tickers are gathered before the store, and with it the screens, take them in. */
export const WEBSOCKET_BUFFER_TIME = deviceClass === DEVICE_CLASS_TYPE.LOW ? 17_000 : 5000;

export const STORAGE_KEY_EQUITIES_ACATS_REQUEST_SUBMITTED =
  'STORAGE_KEY_EQUITIES_ACATS_REQUEST_SUBMITTED';
