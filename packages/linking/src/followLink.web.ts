import { Linking } from 'react-native';
import { AppSchemes } from './addresses';
import { followedLinks } from './followedLinks';
import { showInPageWindow } from './pageWindow.web';

/** A browser knows nothing of the app's scheme. */
export async function followLink(link: string): Promise<void> {
  if (link.startsWith(AppSchemes['vorlan-consumer'].urlScheme)) followedLinks.emit(link);
  else if (!showInPageWindow(link)) await Linking.openURL(link);
}
