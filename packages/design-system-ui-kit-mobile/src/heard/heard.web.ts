/** Browsers read out alerts and live regions by themselves. */
export { Text as HeardText, View as HeardView } from 'react-native';
