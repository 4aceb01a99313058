export * from './appExperiments';
export * from './e2eExperimentOverrides';
export { type ExperimentClient, getStatsigClient } from './experimentClient';
export * from './experimentVariant';
export * from './startStatsig';
export { updateStatsigConsent, updateStatsigUser } from './statsigUser';
export * from './useExperiments';
export * from './useRefreshStatsigUserOnAppActive';
export { useStatsigClient } from './useStatsigClient';
