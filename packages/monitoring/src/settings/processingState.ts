interface ProcessingState {
  isEventProcessingAllowed?: boolean;
  isTransactionProcessingAllowed?: boolean;
}

const state: ProcessingState = {};

/** What the first draws of this session decided. */
export const getState = (): ProcessingState => state;

export function resetState(): void {
  state.isEventProcessingAllowed = undefined;
  state.isTransactionProcessingAllowed = undefined;
}
