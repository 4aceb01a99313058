import { showAlert } from '@frontend/design-system-ui-kit-mobile';
import { isMoneyMoving } from '@frontend/money-action';
import { isAuthenticatedSelector } from '@frontend/monorepo-auth-native-legacy';
import { navigationRef } from '../../base/navigation';
import { getRoutes } from '../../base/registry';
import { store } from '../../base/store';
import { getStateFromPath } from '../router';
import { t } from './texts';

const RELOAD_PAUSE_MS = 60_000;

/** Of a script, or of the preload that fetches it. */
function getAddress(target: EventTarget | null): string | undefined {
  if (target instanceof HTMLScriptElement) return target.src;
  return target instanceof HTMLLinkElement && target.as === 'script' ? target.href : undefined;
}

/** A file that is only out of reach may be there the next time. */
async function isGone(address: string): Promise<boolean> {
  const answer = await fetch(address, { method: 'HEAD', cache: 'no-store' }).catch(() => undefined);
  if (!answer?.ok) return answer?.status === 404 || answer?.status === 410;
  return !answer.headers.get('content-type')?.includes('javascript');
}

/** Whether the page has what a new one wouldn't: something typed, or a flow that is under way. */
function holdsSomething(): boolean {
  const isSignedIn = isAuthenticatedSelector(store.getState());
  const restored = getStateFromPath(window.location.pathname, isSignedIn).routes;
  const loaded = getRoutes('root').filter(({ chunk }) => chunk.getState().module);
  const open = navigationRef.current?.getRootState()?.routes ?? [];
  const fields = document.querySelectorAll<HTMLInputElement>('input, textarea');
  return (
    [...fields].some(({ value }) => value) ||
    open.some(
      ({ name }, place) =>
        name !== restored[place]?.name && loaded.some((route) => route.name === name),
    )
  );
}

function wasJustReloaded(): boolean {
  const [start] = performance.getEntriesByType('navigation') as PerformanceNavigationTiming[];
  return start?.type === 'reload' && performance.now() < RELOAD_PAUSE_MS;
}

/**
 * Each release takes the files of the one before away, and with them the screens that an open page
 * hasn't fetched yet. Only a new page has them.
 */
export function followMissingFiles(): void {
  const reload = () => window.location.reload();
  // The app asks for the file again and again, and the customer is asked once for each press.
  let isSettled = false;
  const settle = () => {
    isSettled = true;
  };
  const beginAnew = () => {
    isSettled = false;
  };
  window.addEventListener('pointerdown', beginAnew, true);
  window.addEventListener('keydown', beginAnew, true);
  window.addEventListener(
    'error',
    async ({ target }) => {
      const address = getAddress(target);
      if (!address || isSettled) return;
      const isAwaited = navigator.userActivation?.isActive;
      if (!(await isGone(address)) || isSettled || isMoneyMoving()) return;
      settle();
      if (!holdsSomething() && !wasJustReloaded()) reload();
      else if (isAwaited)
        showAlert({
          title: t('NEW_RELEASE.TITLE'),
          body: t('NEW_RELEASE.BODY'),
          buttons: [
            { text: t('NEW_RELEASE.LOAD'), onPress: reload },
            { text: t('COMMON.CANCEL'), style: 'cancel', onPress: settle },
          ],
        });
    },
    true,
  );
}
