/** A browser follows no scheme of an app's own, but opens the app with the link after its mark. */
export const toOwnAddress = (path: string): string => `${window.location.origin}/#/${path}`;
