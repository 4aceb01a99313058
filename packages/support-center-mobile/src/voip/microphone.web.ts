import type { PermissionStatus } from 'expo';

const RESULTS: Record<PermissionState, `${PermissionStatus}`> = {
  granted: 'granted',
  denied: 'denied',
  prompt: 'undetermined',
};

export const checkMicrophone = (): Promise<`${PermissionStatus}`> =>
  navigator.permissions.query({ name: 'microphone' }).then(
    ({ state }) => RESULTS[state],
    // Some browsers only tell when they are asked for a recording.
    () => 'undetermined',
  );

/** A browser asks only for a recording, which is ended at once: its sign would stay on. */
export async function requestMicrophone(): Promise<`${PermissionStatus}`> {
  try {
    const recording = await navigator.mediaDevices.getUserMedia({ audio: true });
    for (const track of recording.getTracks()) track.stop();
    return 'granted';
  } catch (error) {
    if (error instanceof DOMException && error.name === 'NotAllowedError') return 'denied';
    throw error;
  }
}
