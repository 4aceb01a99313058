import { addListener, initial } from 'expo-quick-actions';
import { Linking } from 'react-native';
import { Observable } from 'rxjs';

/** The link that the app was started with; the same for the whole launch. */
export const getLaunchLink = async (): Promise<string | null> =>
  (await Linking.getInitialURL()) ?? initial?.id ?? null;

/** The menu of the app's icon names each entry by its link. */
export const platformLinks$ = new Observable<string>((subscriber) => {
  const subscriptions = [
    Linking.addEventListener('url', ({ url }) => subscriber.next(url)),
    addListener(({ id }) => subscriber.next(id)),
  ];
  return () => {
    for (const subscription of subscriptions) subscription.remove();
  };
});
