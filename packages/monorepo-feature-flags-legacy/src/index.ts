export type { FeatureFlagConfig, FeatureFlagConfigs, FlagKey } from './define';
export * from './experiments/experiments';
export * from './experiments/notInExperiment';
export * from './experiments/startExperiment';
export * from './featureFlagsEffects';
export { getDemoFlags, getFeatureFlagConfigs } from './flags/flagConfigs';
export * from './flags/flagGetters';
export * from './flags/flagHooks';
export { clearMockedFlags, setMockedFlags } from './flags/flagMocks';
export * from './flags/flagSelectors';
export { type FlagStoreEntry, flags$ } from './flags/flagStore';
export { awaitLdOnChange } from './service/awaitLdOnChange';
export type { FlagClient, LDUserContext } from './service/flagClient';
export {
  getLDClient,
  getSecondaryLDClient,
  ldService,
  SECONDARY_KEYS,
} from './service/flagClients';
export { identifyLDContext } from './service/identifyLDContext';
export { launchDarklyService } from './service/launchDarklyService';
export { setLocalFlags, startFeatureFlags } from './service/startFeatureFlags';
export { useIsLdSynchronized } from './service/synchronization';
