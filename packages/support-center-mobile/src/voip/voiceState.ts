import { observable } from '@legendapp/state';
import { useSelector } from '@legendapp/state/react';
import { callerIdState$ } from './callerId';
import { timeCalls } from './callTiming';
import type { CallStatus, LineStatus, VoiceUser } from './types';

export interface VoiceState {
  /** For whom the voice line is set up. */
  user: Partial<VoiceUser>;
  /** Also true until the line has been read for the first time. */
  loading: boolean;
  initialized: boolean;
  callStatus?: CallStatus;
  lineStatus?: LineStatus;
  isSpeakerEnabled: boolean;
  isMuted: boolean;
  isExternalAudio: boolean;
  callConnectedAtMs?: number;
  formattedCallDuration?: string;
  callerIdCode?: string;
}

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
export const useVoiceState = (): VoiceState => useSelector(() => ({ ...zendeskVoipState$.get() }));

timeCalls(zendeskVoipState$);

// However a call ends, its code must not pass for that of the next.
zendeskVoipState$.callerIdCode.onChange(({ value }) => {
  if (!value) callerIdState$.set({});
});
