/*
 * Sets the voice line up for a customer and reads whether it is open. openVoiceLine resets the
 * state if the customer changed, identifies them to the manager, and then reads the line; the
 * manager's "ready" status is what marks the line as initialized in between.
 */
import { getLogger } from '@frontend/logger';
import type { LineStatus, VoiceUser } from './types';
import { getManager } from './voiceManager';
import { resetVoiceState, zendeskVoipState$ } from './voiceState';

const logger = getLogger('support-calls');

/** Another customer starts anew; for the same one a call that is under way goes on. */
export function initZendeskTalk(user: VoiceUser): void {
  logger.info('[zendeskTalk][initZendeskTalk] Initializing Zendesk Talk');
  const { email, iban } = zendeskVoipState$.user.peek();
  // The reset also sets initialized to false, which makes openVoiceLine identify the new customer.
  if (email !== user.email || iban !== user.iban) resetVoiceState(user);
}

export async function checkLineStatus(): Promise<LineStatus | undefined> {
  const { loading, initialized, lineStatus } = zendeskVoipState$;
  const manager = getManager();
  if (!manager) {
    logger.warn('[zendeskTalk][checkLineStatus] Cannot fetch line status: manager not available');
    loading.set(false);
    return undefined;
  }
  if (!initialized.peek()) {
    logger.error('[zendeskTalk][checkLineStatus] Cannot fetch line status: not initialized');
    // The state starts out as loading, so an early return has to end that too.
    loading.set(false);
    return undefined;
  }
  loading.set(true);
  logger.info('[zendeskTalk][checkLineStatus] Fetching Line Status...');
  try {
    const status = await manager.getLineStatus();
    lineStatus.set(status);
    logger.info('[zendeskTalk][checkLineStatus] Line Status Received:', { extra: { status } });
    return status;
  } catch (error) {
    lineStatus.set(undefined);
    logger.error('[zendeskTalk][checkLineStatus] Error fetching line status:', { error });
    return undefined;
  } finally {
    loading.set(false);
  }
}

/** Makes calls possible for the customer, and reads whether anybody is there to take one. */
export async function openVoiceLine(user: VoiceUser): Promise<void> {
  initZendeskTalk(user);
  // Skipped for a customer who is already set up, so reopening the screen only reads the line
  // again.
  if (!zendeskVoipState$.initialized.peek()) {
    zendeskVoipState$.loading.set(true);
    try {
      await getManager()?.identify(user);
    } catch (error) {
      // Goes on after a failure: checkLineStatus ends the loading even if the line never became
      // ready.
      logger.error('[zendeskTalk][openVoiceLine] The desk did not take the customer', { error });
    }
    // Meanwhile it may be another customer's.
    if (zendeskVoipState$.user.email.peek() !== user.email) return;
  }
  await checkLineStatus();
}
