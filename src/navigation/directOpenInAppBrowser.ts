import { openBrowserAsync, type WebBrowserOpenOptions } from 'expo-web-browser';
import { Linking } from 'react-native';

/** Opens an address exactly as it is; `@frontend/linking` has the ones that come from outside. */
export async function directOpenInAppBrowser(url: string, options?: WebBrowserOpenOptions) {
  try {
    return await openBrowserAsync(url, options);
  } catch {
    return Linking.openURL(url);
  }
}
