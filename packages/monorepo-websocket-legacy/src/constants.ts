import { totalMemory } from 'expo-device';

const LOW_END_MEMORY = 3 * 1024 ** 3;

/** A device that does not tell its memory, as in many browsers, counts as an ordinary one. */
const isLowEndDevice = totalMemory !== null && totalMemory < LOW_END_MEMORY;

/** How long live tickers are gathered before the store, and with it the screens, take them in. */
export const WEBSOCKET_BUFFER_TIME = isLowEndDevice ? 17_000 : 5000;

export const STORAGE_KEY_EQUITIES_ACATS_REQUEST_SUBMITTED =
  'STORAGE_KEY_EQUITIES_ACATS_REQUEST_SUBMITTED';
