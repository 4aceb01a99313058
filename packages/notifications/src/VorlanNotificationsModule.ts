import { firstValueFrom, from, timeout } from 'rxjs';
import { pushSystem } from './pushSystem';

/** An iPhone without a connection neither gives a token nor fails. */
const TOKEN_TIMEOUT_MS = 10_000;

export const VorlanNotificationsModule = {
  /** The device's current push token; a browser has none. */
  refreshDeviceToken: (): Promise<string | undefined> =>
    firstValueFrom(from(pushSystem.getDeviceToken()).pipe(timeout(TOKEN_TIMEOUT_MS))),
};
