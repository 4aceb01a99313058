/*
 * Plays a voice library in memory: the backend answers a call request with a list of timed steps,
 * and play reports them one by one through the registered callback. The current call is just an
 * object whose identity tells one call from the next. Audio switches change local flags and report
 * them before they confirm success.
 */
import { VORLAN_IAPI_URL } from '@frontend/app-core';
import { isCallUnderWay } from './callStatus';
import type {
  AudioState,
  CallStatus,
  CallStep,
  LineStatus,
  VoiceManager,
  VoiceUser,
} from './types';

/** The development backend plays the desk, and decides how the customer's call goes. */
async function askDesk<Answer>(path: string, question: object): Promise<Answer> {
  const response = await fetch(`${VORLAN_IAPI_URL}/sandbox/${path}`, {
    method: 'POST',
    headers: { 'content-type': 'application/json' },
    body: JSON.stringify(question),
  });
  if (!response.ok) throw new Error(`The desk answered with status ${response.status}`);
  return response.json();
}

/** Stands in for the desk's voice library: calls have all their statuses, and no sound. */
export function createLocalVoiceManager(): VoiceManager {
  let user: VoiceUser | undefined;
  let call: object | undefined;
  let audio: AudioState = { isLoudspeaker: false, isMuted: false, isExternalAudio: false };
  let onAudioState: (audio: AudioState) => void = () => {};
  let onCallStatus: (status: CallStatus) => void = () => {};

  function report(status: CallStatus) {
    // Cleared before the callback runs, so a listener that asks hasActiveCall at the end of a call
    // already gets false.
    if (!isCallUnderWay(status)) call = undefined;
    onCallStatus(status);
  }

  function changeAudio(change: Partial<AudioState>) {
    audio = { ...audio, ...change };
    onAudioState(audio);
  }

  async function play(steps: Promise<CallStep[]>) {
    const started = {};
    // Runs before the first await, so hasActiveCall is true as soon as startCall returns.
    call = started;
    changeAudio({ isLoudspeaker: false, isMuted: false });
    report('connecting');
    for (const { status, afterMs } of await steps) {
      await new Promise((resolve) => setTimeout(resolve, afterMs));
      // The call may have ended, or another begun, during the wait; the remaining steps of the old
      // one must not be reported.
      if (call !== started) return;
      report(status);
    }
  }

  return {
    initManager() {},
    initTalk() {},
    registerAudioStateChangeCallback(callback) {
      onAudioState = callback;
    },
    registerCallStatusChangeCallback(callback) {
      onCallStatus = callback;
    },
    async identify(customer) {
      user = customer;
      report('ready');
    },
    async getLineStatus() {
      const question = { email: user?.email };
      return (await askDesk<{ status: LineStatus }>('support-line', question)).status;
    },
    startCall(request) {
      // startCall returns nothing, so a request that fails can only be told as a status.
      play(askDesk<CallStep[]>('support-calls', { email: user?.email, ...request })).catch(() =>
        report('failed'),
      );
    },
    hasActiveCall: () => call !== undefined,
    toggleSpeaker(onSuccess) {
      changeAudio({ isLoudspeaker: !audio.isLoudspeaker });
      onSuccess();
    },
    toggleMute(onSuccess) {
      changeAudio({ isMuted: !audio.isMuted });
      onSuccess();
    },
    endCall: () => report('disconnected'),
  };
}
