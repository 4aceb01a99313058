/*
 * Creates the one voice manager on first use and feeds what it reports into zendeskVoipState$. The
 * other voice code gets the manager from getManager and learns of results through that state.
 */
import { getLogger } from '@frontend/logger';
import { hasStandIn } from './hasVoiceCalls';
import { createLocalVoiceManager } from './localVoiceManager.standIn';
import { createNativeVoiceManager } from './nativeVoiceManager';
import { zendeskSettings } from './settings';
import type { AudioState, CallStatus, VoiceManager } from './types';
import { zendeskVoipState$ } from './voiceState';

const logger = getLogger('support-calls');

let manager: VoiceManager | undefined;

function createVoiceManager(): VoiceManager {
  // The native library wins where both are possible.
  if (createNativeVoiceManager) return createNativeVoiceManager();
  if (hasStandIn) return createLocalVoiceManager();
  throw new Error('This build has no voice library');
}

function takeAudioState(audio: AudioState | undefined): void {
  logger.info('[zendeskTalk][registerAudioStateChangeCallback] Audio state changed:', {
    extra: { audio, callStatus: zendeskVoipState$.callStatus.peek() },
  });
  // The library may report no audio state; the last known flags then stand.
  if (!audio) return;
  zendeskVoipState$.assign({
    isSpeakerEnabled: audio.isLoudspeaker,
    isMuted: audio.isMuted,
    isExternalAudio: audio.isExternalAudio,
  });
}

function takeCallStatus(status: CallStatus): void {
  // The end of the call that a sign-out has cut off is nobody's.
  if (!zendeskVoipState$.user.email.peek()) return;
  // Set before the status, so that a listener to "ready" finds the line initialized. It stays true
  // through later statuses until the state is reset.
  if (status === 'ready') zendeskVoipState$.initialized.set(true);
  zendeskVoipState$.callStatus.set(status);
}

/** One for the process. After a failure the next use tries again. */
export function getManager(): VoiceManager | undefined {
  if (manager) return manager;
  try {
    const created = createVoiceManager();
    created.initManager(zendeskSettings);
    created.initTalk();
    created.registerAudioStateChangeCallback(takeAudioState);
    created.registerCallStatusChangeCallback(takeCallStatus);
    // Kept only after the whole setup has passed, so a half prepared manager is never handed out.
    manager = created;
    return manager;
  } catch (error) {
    logger.error('[zendeskTalk][getManager] failed to initialize ZendeskManager:', { error });
    return undefined;
  }
}
