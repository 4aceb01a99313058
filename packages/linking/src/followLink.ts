import { Linking } from 'react-native';

/** The system hands a link of the app's own scheme back to it. */
export const followLink = (link: string): Promise<void> => Linking.openURL(link);
