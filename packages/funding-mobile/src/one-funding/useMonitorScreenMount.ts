import { type ListenerRef, useOneFundingInternal } from '@frontend/funding-sdk';
import { getLogger } from '@frontend/logger';
import { useEffect } from 'react';

const logger = getLogger('useMonitorScreenMount');

function record(list: ListenerRef<string[]>, screenName: string, what: 'mounting' | 'unmounting') {
  const allMountedBefore = list.current;
  const names = new Set(allMountedBefore);
  names[what === 'mounting' ? 'add' : 'delete'](screenName);
  list.current = [...names];
  logger.debug(`[useMonitorScreenMount] ${what} screen`, {
    extra: { screenName, allMountedBefore, allMountedAfter: list.current },
  });
}

export function useMonitorScreenMount(screenName: string | undefined): void {
  const { mountedScreensRef } = useOneFundingInternal().routingDriver;
  useEffect(() => {
    if (!screenName) return undefined;
    record(mountedScreensRef, screenName, 'mounting');
    return () => record(mountedScreensRef, screenName, 'unmounting');
  }, [mountedScreensRef, screenName]);
}
