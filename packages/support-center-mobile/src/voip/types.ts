/** "ready" means that a call can begin. The last status of a call stands until the next begins. */
export type CallStatus =
  | 'ready'
  | 'connecting'
  | 'connected'
  | 'reconnecting'
  | 'reconnected'
  | 'disconnected'
  | 'disconnectedConnectionError'
  | 'failed';

export type LineStatus = 'open' | 'closed';

export interface AudioState {
  isLoudspeaker: boolean;
  isMuted: boolean;
  isExternalAudio: boolean;
}

export interface VoiceUser {
  email: string;
  iban: string;
}

/** What the desk's agent sees of a call, as on any other ticket. */
export interface CallRequest {
  tags: string[];
  /** By the id of the ticket's field. */
  fields: Record<number, string>;
}

export interface ZendeskSettings {
  url: string;
  appId: string;
  clientId: string;
  /** Of the voice line that the app calls. */
  digitalLineNickname: string;
}

/** The support desk's voice library behind a native module, or the local one. Any member may throw. */
export interface VoiceManager {
  initManager(settings: ZendeskSettings): void;
  initTalk(): void;
  registerAudioStateChangeCallback(callback: (audio?: AudioState) => void): void;
  registerCallStatusChangeCallback(callback: (status: CallStatus) => void): void;
  /** Takes the place of the former customer. The status "ready" follows, at the latest with the answer. */
  identify(user: VoiceUser): Promise<void>;
  getLineStatus(): Promise<LineStatus>;
  /** All that follows is told by the call's status. */
  startCall(request: CallRequest): void;
  hasActiveCall(): boolean;
  toggleSpeaker(onSuccess: () => void, onError: () => void): void;
  toggleMute(onSuccess: () => void, onError: () => void): void;
  endCall(): void;
}

/** Of a call that the development backend makes up. */
export interface CallStep {
  status: CallStatus;
  /** After the step before it. */
  afterMs: number;
}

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
