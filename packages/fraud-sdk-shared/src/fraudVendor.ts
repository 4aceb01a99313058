import type { Environment, RiskFlow } from './vocabulary';

export interface SetupOptions {
  clientId: string;
  sessionKey: string;
  environment: Environment;
  enableBehaviorBiometrics: boolean;
  enableClipboardTracking: boolean;
  enableFieldTracking: boolean;
}

export interface DecisionOptions {
  clientId: string;
  domainBase: string;
}

export interface SessionOptions {
  flow?: RiskFlow;
  /** The customer's id at the vendor. */
  userIdHash?: string;
  decision?: DecisionOptions;
}

/** What the native module `SardineModule` has to offer. */
export interface FraudVendor {
  setupSDK(options: SetupOptions): Promise<void>;
  /** Replaces the last options as a whole. */
  updateOptions(options: SessionOptions): Promise<void>;
  submitData(): Promise<void>;
}
