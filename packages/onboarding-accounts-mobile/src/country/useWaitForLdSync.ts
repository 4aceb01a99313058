/*
 * Runs a query that ends once the flag service reports a change or five seconds have passed, and
 * reports loading until then.
 */
import { isPay, isPro } from '@frontend/design-system-core';
import { getLogger } from '@frontend/logger';
import { awaitLdOnChange } from '@frontend/monorepo-feature-flags-legacy';
import { useQuery } from '@tanstack/react-query';
import { firstValueFrom, from, race, timer } from 'rxjs';

const PATIENCE_MS = 5000;

async function waitForFlags(): Promise<true> {
  try {
    // Whichever comes first wins, so a silent service costs 5 seconds. An error is logged and
    // gives `true` as well, so the query succeeds either way.
    await firstValueFrom(race(from(awaitLdOnChange()), timer(PATIENCE_MS)));
  } catch (error) {
    getLogger('onboarding--use-wait-for-ld-sync').error('Error waiting for LD sync', { error });
  }
  return true;
}

/** Flags depend on the country, so what follows its choice waits for them. */
export function useWaitForLdSync({ enabled }: { enabled: boolean }) {
  const isEnabled = enabled && !isPro && !isPay;
  const { isPending, isFetching } = useQuery({
    queryKey: ['ld-on-change'],
    queryFn: waitForFlags,
    enabled: isEnabled,
    networkMode: 'always',
    staleTime: Number.POSITIVE_INFINITY,
    refetchOnMount: false,
    refetchOnWindowFocus: false,
    refetchOnReconnect: false,
  });
  // A disabled query without data is still pending, so without `isEnabled` here Pro and Pay would
  // load forever.
  return { isLoading: isEnabled && (isPending || isFetching), isEnabled };
}
