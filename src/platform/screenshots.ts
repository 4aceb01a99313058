/*
 * Asks for the permission tied to screenshot detection, and reports screenshots to a listener
 * until the caller ends the subscription.
 */
import { addScreenshotListener, requestPermissionsAsync } from 'expo-screen-capture';

export const requestScreenshotPermission = async (): Promise<boolean> =>
  (await requestPermissionsAsync()).granted;

/** Gives the function that ends the listening. */
export function onScreenshot(listener: () => void): () => void {
  const subscription = addScreenshotListener(listener);
  return () => subscription.remove();
}
