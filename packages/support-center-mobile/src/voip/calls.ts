/*
 * Holds what the customer can do with a call: begin it, switch its sound, end it and leave the
 * line. The actions go to the shared voice manager, whose callbacks write the call status into
 * zendeskVoipState$; the code here reads that state with peek, outside any rendering. Calls are
 * refused until the line is initialized, so openVoiceLine has to come first.
 */
import { getLogger } from '@frontend/logger';
import {
  callerIdState$,
  generateCallCode,
  VOIP_CALL_REQUEST_CODE_FIELD_ID,
  VOIP_CALL_REQUEST_TAG,
} from './callerId';
import { isCallUnderWay } from './callStatus';
import { checkLineStatus } from './voiceLine';
import { getManager } from './voiceManager';
import { resetVoiceState, zendeskVoipState$ } from './voiceState';

const logger = getLogger('support-calls');

/** False if no call could be begun; how a begun one fares is told by its status. */
export function startCall(): boolean {
  const manager = getManager();
  const { initialized, user } = zendeskVoipState$.peek();
  try {
    if (!manager || !initialized || manager.hasActiveCall()) return false;
    const code = generateCallCode();
    callerIdState$.set({
      accountId: user.iban,
      callerIdCode: code,
      callerIdCodeCreatedAt: Date.now(),
    });
    // The second copy is the one that gets cleared when the call ends or the state is reset. A
    // listener on it then empties callerIdState$, which the card reads.
    zendeskVoipState$.callerIdCode.set(code);
    manager.startCall({
      tags: [VOIP_CALL_REQUEST_TAG],
      fields: { [VOIP_CALL_REQUEST_CODE_FIELD_ID]: code },
    });
    return true;
  } catch (error) {
    // Takes the code off the screen as well, through the same listener.
    zendeskVoipState$.callerIdCode.set(undefined);
    logger.error('[zendeskTalk][startCall] The call could not be begun', { error });
    return false;
  }
}

/** The desk's library may throw, and a press must not bring the app down. */
const guard = (name: string, press: () => void) => (): void => {
  try {
    press();
  } catch (error) {
    logger.error(`[zendeskTalk][${name}] The voice library failed`, { error });
  }
};

const createToggle = (
  name: 'toggleMute' | 'toggleSpeaker',
  flag: 'isMuted' | 'isSpeakerEnabled',
  purpose = name === 'toggleMute' ? 'mute' : 'speaker',
) =>
  guard(name, () => {
    const manager = getManager();
    if (!manager) {
      logger.warn(`[zendeskTalk][${name}] Cannot toggle ${purpose}: manager not available`);
      return;
    }
    const { callStatus, initialized, [flag]: isOn } = zendeskVoipState$.peek();
    const hasActiveCall = manager.hasActiveCall();
    if (!initialized) {
      logger.warn(`[zendeskTalk][${name}] Cannot toggle ${purpose}: not initialized`, {
        extra: { [flag]: isOn, callStatus, hasActiveCall },
      });
      return;
    }
    manager[name](
      () => {
        // Uses the value from before the press. The local manager has already reported the new
        // audio state by now, say isMuted going from false to true; negating a fresh reading would
        // turn it back to false.
        zendeskVoipState$[flag].set(!isOn);
        logger.info(`[zendeskTalk][${name}] Toggle ${purpose} success`);
      },
      () => logger.error(`[zendeskTalk][${name}] Toggle ${purpose} error`),
    );
  });

export const toggleMute = createToggle('toggleMute', 'isMuted');
export const toggleSpeaker = createToggle('toggleSpeaker', 'isSpeakerEnabled');

export const endCall = guard('endCall', () => {
  const manager = getManager();
  if (!manager) {
    logger.warn('[zendeskTalk][endCall] Cannot end call: manager not available');
    return;
  }
  const { callStatus, initialized } = zendeskVoipState$.peek();
  const hasActiveCall = manager.hasActiveCall();
  if (initialized && hasActiveCall) {
    logger.info('[zendeskTalk][endCall] Ending call', { extra: { callStatus } });
    manager.endCall();
    // Not awaited, since the call is over either way; checkLineStatus logs a failed reading
    // itself.
    void checkLineStatus();
    return;
  }
  // Both warnings below can follow from one press, so they share these details.
  const extra = { initialized, callStatus, hasActiveCall };
  if (!initialized) {
    logger.warn('[zendeskTalk][endCall][notInitialized] Cannot end call: not initialized', {
      extra,
    });
  }
  if (!hasActiveCall) {
    logger.warn('[zendeskTalk][endCall][noActiveCall] Cannot end call: no active call', { extra });
  }
});

/** The customer leaves: nobody may go on with their call, or see that there was one. */
export function leaveVoiceLine(): void {
  const { callStatus, user } = zendeskVoipState$.peek();
  if (!user.email) return;
  // Has to precede the reset, which sets initialized to false and would make endCall refuse. After
  // the reset there is no email, and takeCallStatus drops any status that comes late.
  if (isCallUnderWay(callStatus)) endCall();
  resetVoiceState();
}
