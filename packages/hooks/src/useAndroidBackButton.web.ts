/** Browsers have no such button. */
export const useAndroidBackButton = (_handler: () => boolean): void => undefined;
