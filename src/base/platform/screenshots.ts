import {
  addScreenshotListener,
  allowScreenCaptureAsync,
  disableAppSwitcherProtectionAsync,
  enableAppSwitcherProtectionAsync,
  preventScreenCaptureAsync,
  requestPermissionsAsync,
} from 'expo-screen-capture';
import { useEffect } from 'react';

/** Before Android 14 this takes the right to read all photos, which the app does not ask for. */
export const requestScreenshotPermission = async (): Promise<boolean> =>
  (await requestPermissionsAsync()).granted;

/** Gives the function that ends the listening. */
export function onScreenshot(listener: () => void): () => void {
  const subscription = addScreenshotListener(listener);
  return () => subscription.remove();
}

// Android hides what can't be captured from the app switcher too, and refuses the second call.
const settle = (...steps: Promise<void>[]) => void Promise.allSettled(steps);

/** Keeps the screen out of screenshots, recordings and the app switcher while the caller is shown. */
export function useNoScreenCapture(): void {
  useEffect(() => {
    settle(preventScreenCaptureAsync(), enableAppSwitcherProtectionAsync(1));
    return () => settle(allowScreenCaptureAsync(), disableAppSwitcherProtectionAsync());
  }, []);
}
