import { useEffect } from 'react';
import { waitForIdle } from '../../base/platform';
import { getFeatures } from '../../base/registry';

/** The first screen's own requests go first. */
const PRELOAD_DELAY_MS = 2000;

/** Customers can ask their browser to fetch only what is needed; a phone may have none. */
const savesData = () =>
  (globalThis.navigator as { connection?: { saveData?: boolean } } | undefined)?.connection
    ?.saveData === true;

/** Fetches the features' screens one by one while nothing else happens, so that no tap waits. */
export function usePreloadScreens(): void {
  useEffect(() => {
    if (savesData()) return;
    let isStopped = false;
    const timer = setTimeout(async () => {
      for (const { chunk, preload = true } of getFeatures()) {
        if (!chunk || !preload) continue;
        await waitForIdle();
        if (isStopped) return;
        await chunk.load();
      }
    }, PRELOAD_DELAY_MS);
    return () => {
      isStopped = true;
      clearTimeout(timer);
    };
  }, []);
}
