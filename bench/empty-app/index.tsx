import { registerRootComponent } from 'expo';
import { Text } from 'react-native';

/** What the platform alone needs to show a text. */
registerRootComponent(() => <Text>Empty</Text>);
