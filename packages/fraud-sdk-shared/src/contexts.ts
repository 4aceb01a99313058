import type { TelemetrySession, VendorId } from '@frontend/zweb-internal-handlers';
import { createContext, use } from 'react';
import type { RiskFlow } from './vocabulary';

export interface VendorSession {
  isReady: boolean;
  /** How often the session record was fetched again. */
  refetchCount: number;
  slid?: TelemetrySession;
  vendorId?: VendorId;
}

export const defaultVendorSessionContext: VendorSession = { isReady: false, refetchCount: 0 };

export const TelemetricsSessionContext = createContext(defaultVendorSessionContext);

export function useVendorSession() {
  const { isReady, slid, vendorId } = use(TelemetricsSessionContext);
  return { isReady, slid, vendorId };
}

/** Both keep their identity, never fail and are never waited for. */
export interface Telemetrics {
  updateTelemetricsConfig: (config: { flow: RiskFlow }) => void;
  /** Sends what was gathered in the current flow. */
  submitTelemetrics: () => void;
}

export const TelemetricsContext = createContext<Telemetrics>({
  updateTelemetricsConfig: () => {},
  submitTelemetrics: () => {},
});

export const useTelemetrics = () => use(TelemetricsContext);
