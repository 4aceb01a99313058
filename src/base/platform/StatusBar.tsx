/** For what is shown in place of the screens, which choose their own. */
export { StatusBar } from 'expo-status-bar';
