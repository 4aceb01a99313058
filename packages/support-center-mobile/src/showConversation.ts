import { openSupportService } from '@frontend/linking';
import type { Outcome } from './messaging/sdkInstance';
import { hasSupportDesk } from './messaging/supportDesk';

/** Whoever can't reach the desk still has the web form. */
export async function showConversation(open: () => Promise<Outcome>): Promise<void> {
  if (!hasSupportDesk()) {
    await openSupportService.openForm();
    return;
  }
  if ((await open()).success) return;
  // Any screen can lead here, so that toasts and texts would be in the start of the app.
  await import('./tellOpeningFailed').then(
    ({ tellOpeningFailed }) => tellOpeningFailed(),
    () => openSupportService.openForm(),
  );
}
