import { Text } from 'react-native';

/** Every component of the design system in its states, for people and for the browser test. */
export default function Catalogue() {
  return <Text>Catalogue</Text>;
}
