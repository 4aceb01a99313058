import { createNativeVoiceManager } from './nativeVoiceManager';

/** A made-up call may never pass for a real one, so only a development build has the stand-in. */
export const hasStandIn = process.env.EXPO_PUBLIC_CATALOGUE === '1';

/** Whether this build can call the support desk at all. */
export const hasVoiceCalls = createNativeVoiceManager !== undefined || hasStandIn;
