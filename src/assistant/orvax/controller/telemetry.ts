import type { JsonObject } from '../tools/types';

export interface OrvaxTelemetryEvent {
  name: string;
  payload: JsonObject;
}

export interface OrvaxTelemetry {
  track: (event: OrvaxTelemetryEvent) => void;
}

/** Nothing about a conversation leaves the device. */
export const createOrvaxTelemetry = (): OrvaxTelemetry => ({ track: () => {} });

/** For support and debugging. */
export const serializeOrvaxRuntimeDiagnostics = (diagnostics: object): string =>
  JSON.stringify(diagnostics, null, 2);
