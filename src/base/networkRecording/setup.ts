/*
 * Starts recording or replaying as the app's launch arguments ask, and stops whichever is running.
 * The mode picks one of two start functions, which are called with the same arguments.
 */
import { appConfig } from '../config';
import { readLaunchArguments } from '../platform';

import {
  isNetworkRecording,
  startNetworkRecording,
  stopNetworkRecording,
} from './recording/startNetworkRecording';
import {
  isNetworkReplaying,
  startNetworkReplaying,
  stopNetworkReplaying,
} from './replay/startNetworkReplaying';
import { defaultGetRequestKey, getRequestKeyWithBodyMatch } from './utils/requestKeys';

const PROJECT_ID = process.env.EXPO_PUBLIC_RECORDINGS_PROJECT_ID || 'vorlan-e2e';

const MODES = { record: startNetworkRecording, replay: startNetworkReplaying };

/** Must run before the first request. Without the launch arguments it does nothing. */
export function setupMaestroNetworkUtils(): void {
  const launchArguments = readLaunchArguments();
  const mode = launchArguments.MAESTRO_NETWORK_MODE;
  if (mode === undefined) return;
  // A mistyped mode stops the start, since going on would quietly use the real network.
  if (mode !== 'record' && mode !== 'replay') throw new Error(`Unknown network mode "${mode}"`);

  // Arguments may arrive as other types than text, so 0 passes and becomes "0"; only an absent or
  // empty value is refused.
  const requireText = (name: string) => {
    const value = launchArguments[name];
    if (value === undefined || value === '')
      throw new Error(`The launch argument ${name} is missing`);
    return String(value);
  };
  MODES[mode](
    requireText('MAESTRO_REPLAY_SESSION_ID'),
    requireText('MAESTRO_TEST_NAME'),
    PROJECT_ID,
    String(launchArguments.APP_ID ?? appConfig.slug),
    launchArguments.MAESTRO_MATCH_BODY ? getRequestKeyWithBodyMatch : defaultGetRequestKey,
  );
}

/** Resolves when the network is the platform's own again, and all that was recorded is stored. */
export async function stopMaestroNetworkUtils(): Promise<void> {
  // Either check may be false, so stopping without a start does nothing.
  if (isNetworkReplaying()) stopNetworkReplaying();
  if (isNetworkRecording()) await stopNetworkRecording();
}
