import { getLogger } from '@frontend/logger';
import { firstValueFrom, race, timer } from 'rxjs';
import { storeFlags } from '../flags/flagStore';

export type LDUserContext = Record<string, unknown> & { key: string; kind: 'user' };

type ChangeListener = (context: LDUserContext | undefined, changedKeys: string[]) => void;

/** What the app asks of one client of the flag service. */
export interface FlagClient {
  identify(context: LDUserContext): Promise<void>;
  on(event: 'change', listener: ChangeListener): void;
  off(event: 'change', listener: ChangeListener): void;
}

/** What a client needs of the service's library once that has loaded. */
export interface FlagService {
  identify(context: LDUserContext): Promise<void>;
}

export type DeliverFlags = (values: Record<string, unknown>) => void;

export interface ConnectableFlagClient extends FlagClient {
  readonly source: string;
  /** False while the client only holds what it was given on the device. */
  readonly isConnected: boolean;
  deliver: DeliverFlags;
  connect(connecting: Promise<FlagService>): void;
}

/** After this long, the app goes on with the values that it has. Those of the service come when it does. */
const PATIENCE_MS = 5000;

const logger = getLogger('feature-flags');

/** Code listens to a client before the service's library has loaded, or without one. */
export function createFlagClient(source: string): ConnectableFlagClient {
  const listeners = new Set<ChangeListener>();
  let service: FlagService | undefined;
  let connected: Promise<void> | undefined;
  let context: LDUserContext | undefined;

  return {
    source,
    get isConnected() {
      return connected !== undefined;
    },
    on: (_event, listener) => {
      listeners.add(listener);
    },
    off: (_event, listener) => {
      listeners.delete(listener);
    },
    identify: async (next) => {
      context = next;
      if (service) await service.identify(next);
      else if (connected) await firstValueFrom(race(connected, timer(PATIENCE_MS)));
    },
    deliver: (values) => {
      const changedKeys = storeFlags(values, source);
      if (changedKeys.length === 0) return;
      for (const listener of [...listeners]) listener(context, changedKeys);
    },
    connect: (connecting) => {
      connected = connecting.then(async (next) => {
        service = next;
        if (context) await next.identify(context);
      });
      connected.catch((error) => {
        logger.error('The flag service did not load', { error });
        if (!service) connected = undefined;
      });
    },
  };
}
