import { observable } from '@legendapp/state';

/** Outlives the widget, so that it is found where it was left. */
export const callWidgetState$ = observable({
  position: { x: 0, y: 0 },
  /** Whether the customer has put it anywhere. */
  hasInitialized: false,
  /** False while the call's own screen is shown, and once an ended call has been dismissed. */
  visible: true,
});

export function persistPosition(x: number, y: number): void {
  callWidgetState$.assign({ position: { x, y }, hasInitialized: true });
}
