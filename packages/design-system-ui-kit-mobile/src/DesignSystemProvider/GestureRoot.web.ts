// Taken from its file: the library's index would bring every gesture to the first screen.
// @ts-expect-error The file comes without types.
export { default as GestureRoot } from 'react-native-gesture-handler/lib/module/components/GestureHandlerRootView';
