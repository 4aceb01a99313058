import { addScreenshotListener, requestPermissionsAsync } from 'expo-screen-capture';

/** Before Android 14 this takes the right to read all photos, which the app does not ask for. */
export const requestScreenshotPermission = async (): Promise<boolean> =>
  (await requestPermissionsAsync()).granted;

/** Gives the function that ends the listening. */
export function onScreenshot(listener: () => void): () => void {
  const subscription = addScreenshotListener(listener);
  return () => subscription.remove();
}
