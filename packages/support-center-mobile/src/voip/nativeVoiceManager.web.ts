import type { VoiceManager } from './types';

/** The desk's voice library is for phones only. */
export const createNativeVoiceManager: (() => VoiceManager) | undefined = undefined;
