/** A phone runs the app only once. */
export const followOtherWindows = (_dispatch: unknown): void => undefined;
