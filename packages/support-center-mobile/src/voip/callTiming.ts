/*
 * Follows the call status of the given state: "connected" starts a clock that rewrites the
 * duration once a second, and other statuses stop it, save for the two of a reconnection. It
 * writes back into the state it watches, but not the status, so it does not set itself off.
 */
import { getLogger } from '@frontend/logger';
import type { Observable } from '@legendapp/state';
import { isEndOfCall } from './callStatus';
import { formattedCallDuration } from './formattedCallDuration';
import type { VoiceState } from './types';

const TICK_MS = 1000;
const SHORT_CALL_MS = 10_000;

const logger = getLogger('support-calls');

/** Keeps the duration while a call is connected, and reports calls that end suspiciously soon. */
export function timeCalls(state$: Observable<VoiceState>): void {
  let tick: ReturnType<typeof setInterval> | undefined;

  function refresh() {
    const connectedAt = state$.callConnectedAtMs.peek();
    if (connectedAt !== undefined) {
      state$.formattedCallDuration.set(formattedCallDuration(connectedAt));
    }
  }

  function endCall(callStatus: string) {
    const { callConnectedAtMs, isMuted, isSpeakerEnabled, isExternalAudio } = state$.peek();
    state$.callerIdCode.set(undefined);
    // A call that never connected counts as 0 ms, so it is reported too.
    const durationMs = callConnectedAtMs === undefined ? 0 : Date.now() - callConnectedAtMs;
    if (durationMs >= SHORT_CALL_MS) return;
    logger.error(
      '[zendeskTalk][callStatus.onChange][unexpectedlyShortCall] Unexpectedly short call duration:',
      { extra: { durationMs, callStatus, isMuted, isSpeakerEnabled, isExternalAudio } },
    );
  }

  state$.callStatus.onChange(({ value: status }) => {
    // The clock and its start time stay as they are, so an interruption counts towards the
    // duration.
    if (status === 'reconnecting' || status === 'reconnected') return;
    // Must come before the assign below, which clears the start time that endCall measures from.
    if (isEndOfCall(status)) endCall(status);
    clearInterval(tick);
    if (status !== 'connected') {
      state$.assign({ callConnectedAtMs: undefined, formattedCallDuration: undefined });
      return;
    }
    state$.callConnectedAtMs.set(Date.now());
    refresh();
    tick = setInterval(refresh, TICK_MS);
  });
}
