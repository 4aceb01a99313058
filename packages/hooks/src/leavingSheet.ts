/** Where sheets are drawn by the app itself, nothing waits for them. */
export const getLeavingSheet = (_navigator?: string): Promise<void> | undefined => undefined;
export const noteLeavingSheet = (_from: string | undefined) => (): void => {};
