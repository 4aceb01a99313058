import { deferScreen } from '../../../base/router';

// The setting is inlined into the bundle, so a release build drops what is imported here.
const ScriptedChat =
  process.env.EXPO_PUBLIC_CATALOGUE === '1'
    ? deferScreen(
        () => import('./ScriptedChatScreen'),
        ({ ScriptedChatScreen }) => ScriptedChatScreen,
      )
    : () => null;

export const screens = { OrvaxScript: () => <ScriptedChat /> };
