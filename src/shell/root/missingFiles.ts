/** A phone has all of the app's files. */
export const followMissingFiles = (): void => undefined;
