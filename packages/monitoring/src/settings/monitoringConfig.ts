/** Who the reports are about. */
export interface Identification {
  userId?: string;
  sessionId?: string;
  userSegment?: string;
  userIsVip?: boolean;
  userCountry?: string;
  domain?: string;
  domainSlack?: string;
  customData?: Record<string, unknown>;
}

export interface MonitoringConfig {
  /** Share of error events that are kept; 1 keeps all without drawing. */
  sampleRate: number;
  /** The first draw holds for the rest of the session. */
  enableSessionSampleRate: boolean;
  tracesSampleRate: number;
  enableSessionTracesSampleRate: boolean;
  tracesSampleRateByName: Record<string, number>;
  disableOnLocalHost: boolean;
  /** How host names of a development machine begin, besides "localhost". */
  localHostPrefix: string;
  markForExclusionAnonymousEvents: boolean;
  excludeAnonymousEvents: boolean;
  markForExclusionNonAppEvents: boolean;
  excludeNonAppEvents: boolean;
  markForExclusionAnyExtensionEvents: boolean;
  excludeAnyExtensionFrame: boolean;
  /** Gives an uncaught request error the readable form of a reported one. */
  transformUncaughtFetchExceptions: boolean;
  /** Whether page loads and navigations of a browser are traced. */
  isBrowserTracingAllowed: boolean;
  ignoredTransactions: string[];
  rateLimit: { maxEvents: number; windowMs: number };
  identification: Identification;
}

export const DEFAULT_CONFIG: MonitoringConfig = {
  sampleRate: 1,
  enableSessionSampleRate: false,
  tracesSampleRate: 0.1,
  enableSessionTracesSampleRate: false,
  tracesSampleRateByName: {},
  disableOnLocalHost: true,
  localHostPrefix: '127.0.0.1',
  markForExclusionAnonymousEvents: false,
  excludeAnonymousEvents: false,
  markForExclusionNonAppEvents: false,
  excludeNonAppEvents: false,
  markForExclusionAnyExtensionEvents: false,
  excludeAnyExtensionFrame: true,
  transformUncaughtFetchExceptions: true,
  isBrowserTracingAllowed: true,
  ignoredTransactions: [],
  rateLimit: { maxEvents: 30, windowMs: 60_000 },
  identification: {},
};

export const GLOBAL_CONFIG_PATH = '__vorlanMonitoringConfig';

export class GlobalThisError extends Error {
  override readonly name = 'GlobalThisError';
}

interface GlobalObject {
  [GLOBAL_CONFIG_PATH]?: MonitoringConfig;
}

const getGlobalObject = (): GlobalObject | undefined =>
  typeof globalThis === 'undefined' ? undefined : (globalThis as GlobalObject);

/** The settings stand on the global object, so that every copy of the package reads the same. */
export const getConfig = (): MonitoringConfig =>
  getGlobalObject()?.[GLOBAL_CONFIG_PATH] ?? DEFAULT_CONFIG;

export function storeConfig(config: MonitoringConfig): void {
  const globalObject = getGlobalObject();
  if (!globalObject) throw new GlobalThisError('There is no global object to keep the settings on');
  globalObject[GLOBAL_CONFIG_PATH] = config;
}
