/** A browser tells no page of screenshots. */
export const requestScreenshotPermission = async (): Promise<boolean> => false;

export const onScreenshot = (_listener: () => void) => () => undefined;

export function useNoScreenCapture(): void {}
