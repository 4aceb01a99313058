import { AppState } from 'react-native';
import { createEventChannel } from './createEventChannel';

/** A dialog of the system leaves the app in view. */
export const isAppInFront = (): boolean => AppState.currentState !== 'background';

const changes = createEventChannel();
let hasBegun = false;

/** Tells of each change of the app's state. On a phone, each listener of the platform's own costs a call. */
export function onAppStateChange(listener: () => void): () => void {
  if (!hasBegun) AppState.addEventListener('change', () => changes.emit());
  hasBegun = true;
  return changes.on(listener);
}
