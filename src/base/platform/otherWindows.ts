// A phone runs the app only once.

export const followOtherWindows = (_dispatch: unknown): void => undefined;
export const tellOtherWindows = (): void => undefined;
export const hasChangedElsewhereSince = (_time: number): boolean => false;
