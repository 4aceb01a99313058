/*
 * Loads what a flow needs before it starts: the machine with the route helpers, the external
 * dependencies and the Statsig client, all side by side. Success is remembered per created
 * resolver, so later calls return at once. A failed load is logged and passed on, and leaves the
 * next call free to try again.
 */
import { getLogger } from '@frontend/logger';
import { getStatsigClient } from '@frontend/statsig';
import { loadMachine } from '../machine/deferredMachineActor';
import { getSyncRouteUtils } from '../routing/getSyncRouteUtils';
import { asyncScreenHookMap } from '../screenRegistry/asyncScreenHookMap';

const logger = getLogger('resolveOneFundingDeps');

const logFailure = (message: string) => (error: unknown) => {
  const isError = error instanceof Error;
  logger.error(`[resolveOneFundingDeps] ${message}`, {
    error,
    extra: {
      errorMessage: isError ? error.message : String(error),
      errorStack: isError ? error.stack : undefined,
    },
  });
  // Rethrowing keeps the promise rejected. Swallowed here, the error would let Promise.all succeed
  // and mark the dependencies as resolved.
  throw error;
};

/** Without a provider's own two loads, it fetches the engine's code ahead of a flow. */
export function createDepsResolution({
  ensureMachine = loadMachine,
  resolveExternalDeps = async () => {},
}: Partial<Record<'ensureMachine' | 'resolveExternalDeps', () => Promise<unknown>>> = {}) {
  let isResolved = false;

  async function resolveOneFundingDeps(): Promise<void> {
    if (isResolved) {
      logger.debug('[resolveOneFundingDeps] deps already resolved - skipping resolution');
      return;
    }
    logger.info(
      '[resolveOneFundingDeps] resolving deps (machine and external deps/components/hooks)',
    );
    // The first screen asks again, and shows the failure.
    asyncScreenHookMap.resolve().catch(() => {});
    await Promise.all([
      Promise.all([ensureMachine(), getSyncRouteUtils()]).catch(
        logFailure('machine failed to load'),
      ),
      resolveExternalDeps().catch(logFailure('external deps failed to load')),
      getStatsigClient().initializeAsync().catch(logFailure('statsig failed')),
    ]);
    // Reached only when all three branches have succeeded. Calls that overlap before this point
    // each start the loads, so the loaders have to bear being called twice.
    isResolved = true;
    logger.info(
      '[resolveOneFundingDeps] deps resolved (machine, external deps/components/hooks, and statsig)',
    );
  }

  return { resolveOneFundingDeps, areDepsResolved: () => isResolved };
}
