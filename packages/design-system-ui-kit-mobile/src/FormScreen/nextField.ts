/** A phone's keyboard has a key of its own for what follows. */
export const focusNextField = (): boolean => false;
