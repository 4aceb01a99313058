import { useObserved } from '@frontend/hooks';
import { observable } from '@legendapp/state';
import { callerIdState$ } from './callerId';
import { timeCalls } from './callTiming';
import type { VoiceState } from './types';

const createState = (user: VoiceState['user'] = {}): VoiceState => ({
  user,
  loading: true,
  initialized: false,
  isSpeakerEnabled: false,
  isMuted: false,
  isExternalAudio: false,
});

export const zendeskVoipState$ = observable<VoiceState>(createState());

export function resetVoiceState(user?: VoiceState['user']): void {
  zendeskVoipState$.set(createState(user));
}

/** A copy each time, since the state's own object stays the same and would look unchanged. */
export const useVoiceState = (): VoiceState => useObserved(() => ({ ...zendeskVoipState$.get() }));

timeCalls(zendeskVoipState$);

// However a call ends, its code must not pass for that of the next.
zendeskVoipState$.callerIdCode.onChange(({ value }) => {
  if (!value) callerIdState$.set({});
});
