import { Linking } from 'react-native';
import { AppSchemes } from './addresses';
import { followedLinks } from './followedLinks';

/** A browser knows nothing of the app's scheme. */
export async function followLink(link: string): Promise<void> {
  if (link.startsWith(AppSchemes['vorlan-consumer'].urlScheme)) followedLinks.emit(link);
  else await Linking.openURL(link);
}
