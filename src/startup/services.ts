import { startFeatureFlags } from '@frontend/monorepo-feature-flags-legacy';
import { startTracking } from '@frontend/monorepo-tracking-legacy';
import { startStatsig } from '@frontend/statsig';

// Each service runs on a local adapter until its key is set.
startTracking({ writeKey: process.env.EXPO_PUBLIC_SEGMENT_WRITE_KEY });
startFeatureFlags({
  mobileKey: process.env.EXPO_PUBLIC_LAUNCHDARKLY_KEY,
  sharedMobileKey: process.env.EXPO_PUBLIC_LAUNCHDARKLY_SHARED_KEY,
});
startStatsig({ sdkKey: process.env.EXPO_PUBLIC_STATSIG_KEY });
