import { startFeatureFlags } from '@frontend/monorepo-feature-flags-legacy';
import { serviceKeys } from '../config';

startFeatureFlags({
  mobileKey: serviceKeys.launchDarkly,
  sharedMobileKey: serviceKeys.launchDarklyShared,
});
