// Flows, and nothing else: whatever this file exports is served.
export * from './equities';
export * from './identity';
export { intermediate } from './intermediate';
export * from './mifid';
export * from './migration';
export * from './notices';
export { accountReview } from './serverDescribed';
export * from './tarsel';
export * from './terms';
export * from './ukDerivatives';
export * from './ukFinProm';
