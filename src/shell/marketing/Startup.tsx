import { getAppVersion } from '@frontend/device-info';
import { type MarTechPlatform, useMarTechEvents } from '@frontend/martech-events';
import { isAuthenticatedSelector } from '@frontend/monorepo-auth-native-legacy';
import { userHashSelector } from '@frontend/monorepo-user-account-legacy';
import { defineStoredValue } from '@frontend/storage';
import { useEffect } from 'react';
import { Platform } from 'react-native';
import { useSelector } from 'react-redux';
import { getNormalizedStoreRegion } from './storeRegion';

/** The app's version that last told of it: people move, but seldom. */
const storeRegionToldBy = defineStoredValue('storeRegionToldBy', { default: '', owner: 'device' });

async function tellStoreRegion(): Promise<void> {
  const version = getAppVersion();
  if (storeRegionToldBy.get() === version) return;
  await getNormalizedStoreRegion();
  storeRegionToldBy.set(version);
}

export function Startup() {
  useEffect(() => void tellStoreRegion(), []);
  // Whether the event was sent is remembered by this hash, so it must be known first.
  const hasHash = Boolean(useSelector(userHashSelector));
  const isCustomerKnown = useSelector(isAuthenticatedSelector) && hasHash;
  useMarTechEvents({ isCustomerKnown, platform: Platform.OS as MarTechPlatform });
  return null;
}
