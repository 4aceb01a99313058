export * from './contexts';
export { localVendor } from './localVendor';
export * from './TelemetricsProvider';
export * from './telemetricsSetup';
export * from './vocabulary';
