import { loadOnceOnline } from '@frontend/app-core';
import type { JsonMap } from '@segment/analytics-react-native';
import type { AnalyticsService } from './analytics';
import { prepareSegment } from './prepareSegment';

/** Loads the service's library, which a build without a key never does. */
export async function connectSegment(writeKey: string): Promise<AnalyticsService> {
  prepareSegment();
  const { createClient } = await loadOnceOnline(() => import('@segment/analytics-react-native'));
  const client = createClient({ writeKey, trackAppLifecycleEvents: true });
  return {
    track: (name, properties) => client.track(name, properties as JsonMap),
    screen: (name, properties) => client.screen(name, properties as JsonMap),
    page: (_category, _name, properties) => client.track('Page Viewed', properties as JsonMap),
    identify: (userId, traits) => client.identify(userId, traits as JsonMap),
    setAdvertisingId: async (advertisingId) => {
      await client.context.set({ device: { advertisingId } });
    },
    reset: () => client.reset(),
  };
}
