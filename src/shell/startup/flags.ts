/*
 * Starts the feature flags with the two configured keys when imported.
 */
import { startFeatureFlags } from '@frontend/monorepo-feature-flags-legacy';
import { serviceKeys } from '../../base/config';

startFeatureFlags({
  mobileKey: serviceKeys.launchDarkly,
  sharedMobileKey: serviceKeys.launchDarklyShared,
});
