/**
 * Decides whether the target can be confirmed as the editor stands.
 */
export interface ConfirmState {
  /** The target is a number above 0. */
  hasTarget: boolean;
  isInitialPosition: boolean;
  requirePriceChange: boolean;
  isHistoryLoading: boolean;
  isInputFocused: boolean;
  inputValue: string;
}

/**
 * An unmoved target blocks only where a change is required. During typing, "0" and "." both fail
 * the last check.
 */
export const canConfirm = (state: ConfirmState): boolean =>
  state.hasTarget &&
  !(state.isInitialPosition && state.requirePriceChange) &&
  !state.isHistoryLoading &&
  (!state.isInputFocused || Number(state.inputValue) > 0);
