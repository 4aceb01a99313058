import { Linking } from 'react-native';
import { Observable } from 'rxjs';

/** The link that the app was started with; the same for the whole launch. */
export const getLaunchLink = (): Promise<string | null> => Linking.getInitialURL();

export const platformLinks$ = new Observable<string>((subscriber) => {
  const subscription = Linking.addEventListener('url', ({ url }) => subscriber.next(url));
  return () => subscription.remove();
});

/** The system hands a link of the app's own scheme back to it. */
export const followLink = (link: string): Promise<void> => Linking.openURL(link);
