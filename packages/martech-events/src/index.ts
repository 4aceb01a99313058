export * from './attribution';
export { trackingPlan } from './trackingPlan';
export * from './useMarTechEvents';
export * from './useSendQualifiedNTUEvent';
