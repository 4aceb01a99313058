import { getLogger } from '@frontend/logger';
import { firstValueFrom, race, timer } from 'rxjs';
import { getE2eExperimentOverride } from './e2eExperimentOverrides';

export interface EvaluationOptions {
  disableExposureLog?: boolean;
}

export interface StatsigUser {
  userID?: string;
  appVersion?: string;
  customIDs?: Record<string, string>;
  custom?: Record<string, string | number | boolean | undefined>;
}

export interface RuntimeOptions {
  loggingEnabled?: 'disabled' | 'always';
  disableStorage?: boolean;
}

/** What the app asks of the experiment service. */
export interface ExperimentClient {
  readonly loadingStatus: 'Uninitialized' | 'Loading' | 'Ready';
  initializeAsync(): Promise<unknown>;
  updateUserAsync(user: StatsigUser): Promise<unknown>;
  updateRuntimeOptions(options: RuntimeOptions): void;
  checkGate(name: string, options?: EvaluationOptions): boolean;
  getExperiment(name: string, options?: EvaluationOptions): { get(parameter: string): unknown };
  getDynamicConfig(name: string): { value: unknown };
  on(event: 'values_updated', listener: () => void): void;
  off(event: 'values_updated', listener: () => void): void;
}

/** After this long, the app goes on without the service. What it says counts as soon as it is there. */
const PATIENCE_MS = 5000;

const logger = getLogger('statsig');

const listeners = new Set<() => void>();
const notify = () => {
  for (const listener of [...listeners]) listener();
};

let service: ExperimentClient | undefined;
let isAwaited = false;
let connected: Promise<void> = Promise.resolve();
let settled = connected;
let localValues = new Map<string, string | boolean>();

/** Texts are variants of experiments, flags are gates; they win over what the service says. */
export function setLocalExperiments(values: Record<string, string | boolean>): void {
  localValues = new Map(Object.entries(values));
  notify();
}

function getForcedVariant(name: string): string | undefined {
  const local = localValues.get(name);
  return getE2eExperimentOverride(name) ?? (typeof local === 'string' ? local : undefined);
}

function getLocalGate(name: string): boolean | undefined {
  const local = localValues.get(name);
  return typeof local === 'boolean' ? local : undefined;
}

// Code takes hold of the client as it loads, long before the service's library is there. Without
// the service nobody is in an experiment, and every gate is closed.
const client: ExperimentClient = {
  get loadingStatus() {
    return isAwaited ? 'Loading' : (service?.loadingStatus ?? 'Ready');
  },
  initializeAsync: () => settled,
  updateUserAsync: async (user) => {
    await connected;
    await service?.updateUserAsync(user);
  },
  updateRuntimeOptions: (options) => {
    void connected.then(() => service?.updateRuntimeOptions(options));
  },
  checkGate: (name, options) => getLocalGate(name) ?? service?.checkGate(name, options) ?? false,
  getExperiment: (name, options) => {
    const variant = getForcedVariant(name);
    if (variant === undefined && service) return service.getExperiment(name, options);
    return { get: (parameter) => (parameter === 'variant' ? variant : undefined) };
  },
  getDynamicConfig: (name) => service?.getDynamicConfig(name) ?? { value: undefined },
  on: (_event, listener) => {
    listeners.add(listener);
  },
  off: (_event, listener) => {
    listeners.delete(listener);
  },
};

export const getStatsigClient = (): ExperimentClient => client;

export function connectExperiments(connecting: Promise<ExperimentClient>): void {
  isAwaited = true;
  connected = connecting
    .then((next) => {
      service = next;
      next.on('values_updated', notify);
      notify();
    })
    .catch((error) => logger.error('The experiment service did not load', { error }));
  settled = firstValueFrom(race(connected, timer(PATIENCE_MS))).then(() => {
    isAwaited = false;
    notify();
  });
}
