import { isRecord } from '@frontend/guards';
import { getLogger } from '@frontend/logger';
import type { Manifest, OtaUpdateService, OtaUpdateState } from './types';
import { getUpdateType } from './updateType';

const logger = getLogger('ota-updates');

const IDLE: OtaUpdateState = { status: 'idle', type: 'suggested' };

const idOf = (manifest: Manifest) => (isRecord(manifest) ? manifest.id : undefined);

/** The app's one view of its updates, shared by all who ask for them. */
export function createUpdatesManager(service: OtaUpdateService) {
  let state = IDLE;
  let offered: Manifest;
  let postponed: unknown;
  let running: Promise<void> | undefined;
  const listeners = new Set<() => void>();

  function setState(next: OtaUpdateState): void {
    state = next;
    for (const listener of listeners) listener();
  }

  /** Whoever asks while something is under way gets that, so no two checks or downloads meet. */
  function oneAtATime(task: () => Promise<void>): Promise<void> {
    running ??= task().finally(() => {
      running = undefined;
    });
    return running;
  }

  /** What is in hand stays in sight meanwhile, so that a blocking screen does not come and go. */
  async function check(): Promise<void> {
    const before = state;
    if (before.status === 'restarting') return;
    const isInHand = before.status === 'pending' || before.type === 'forced';
    if (!isInHand) setState({ status: 'checking', type: 'suggested' });
    try {
      const found = await service.check();
      // Meanwhile the customer may have installed what was pending.
      if (state.status === 'restarting') return;
      const isSame = !found || idOf(found.manifest) === idOf(offered);
      if (before.status === 'pending' && isSame) return;
      offered = found?.manifest;
      if (!found) return setState(IDLE);
      const isPostponed = postponed !== undefined && postponed === idOf(offered);
      const type = getUpdateType({ currentManifest: service.manifest, nextManifest: offered });
      setState({ status: 'available', type: isPostponed ? 'suggested' : type });
    } catch (error) {
      if (!isInHand) setState({ status: 'error', type: 'suggested' });
      throw error;
    }
  }

  async function download(): Promise<void> {
    setState({ ...state, status: 'downloading' });
    try {
      const isNew = await service.download();
      setState(isNew ? { ...state, status: 'pending' } : IDLE);
    } catch (error) {
      setState({ ...state, status: 'error' });
      throw error;
    }
  }

  return {
    isEnabled: service.isEnabled,
    getState: () => state,
    subscribe(listener: () => void) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },

    /** By hand, each step by itself, but for an update that can't wait. Both reject when they fail. */
    check: () =>
      oneAtATime(async () => {
        await check();
        if (state.status === 'available' && state.type === 'forced') await download();
      }),
    download: () => oneAtATime(download),

    /** Looks for an update and downloads it. A failure is told by the state alone. */
    checkForUpdate: () =>
      oneAtATime(async () => {
        await check();
        if (state.status === 'available') await download();
      }).catch((error) =>
        logger.warn('The app could not be updated', { extra: { error: String(error) } }),
      ),

    async installUpdate(): Promise<void> {
      const before = state;
      if (before.status !== 'pending') return;
      setState({ ...before, status: 'restarting' });
      try {
        await service.restart();
      } catch (error) {
        logger.warn('The update could not be applied', { extra: { error: String(error) } });
        setState(before);
      }
    },

    /** Lets the customer go on with this version until the app starts anew; the update only offers itself. */
    postpone(): void {
      if (state.status === 'restarting') return;
      postponed = idOf(offered);
      setState(state.status === 'error' ? IDLE : { ...state, type: 'suggested' });
    },
  };
}
