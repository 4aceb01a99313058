import { deferScreen } from '../../base/router';
import { OrvaxAgenticChatScreen } from './screen/OrvaxAgenticChatScreen';

// The setting is inlined into the bundle, so a release build drops what is imported here.
const Playground =
  process.env.EXPO_PUBLIC_CATALOGUE === '1'
    ? deferScreen(
        () => import('./playground/OrvaxToolComponentsPlaygroundScreen'),
        (playground) => playground.OrvaxToolComponentsPlaygroundScreen,
      )
    : () => null;

export const screens = {
  Orvax: OrvaxAgenticChatScreen,
  // It brings the search along.
  OrvaxAssetSelection: deferScreen(
    () => import('./assetSelection/AssetSelectionScreen'),
    ({ AssetSelectionScreen }) => AssetSelectionScreen,
  ),
  OrvaxToolComponentsPlayground: () => <Playground />,
};
