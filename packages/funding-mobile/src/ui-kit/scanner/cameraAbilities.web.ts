/** Without a detector of the browser's own, the camera library would fetch one from a public host. */
export const canReadCodes = (): boolean =>
  'BarcodeDetector' in globalThis && Boolean(navigator.mediaDevices);

export const openCameraSettings: (() => void) | undefined = undefined;
