export const canPlayHaptics = false;

/** Browsers can only let the whole phone buzz, which is too much for a key or a tick. */
export const playHaptic = (): void => undefined;

export const playSelection = async (): Promise<void> => undefined;

export const playNotification = async (): Promise<void> => undefined;
