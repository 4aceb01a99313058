import { createEventChannel } from '@frontend/hooks';

/** Longer than the two taps of a double tap lie apart, shorter than it takes to read a screen. */
export const PRESS_HOLD_MS = 350;

let timer: ReturnType<typeof setTimeout> | undefined;
const changes = createEventChannel();

function setTimer(next: typeof timer): void {
  clearTimeout(timer);
  timer = next;
  changes.emit();
}

/** For a moment the app takes no press: one that comes now was aimed at what stood there before. */
export function holdPresses(): void {
  setTimer(setTimeout(() => setTimer(undefined), PRESS_HOLD_MS));
}

export const arePressesHeld = () => timer !== undefined;

export const subscribeToPressHold = changes.on;
