import { Button, Screen } from '@frontend/design-system-ui-kit-mobile';
import { useRootNavigation } from '../navigation';

export function HomeScreen() {
  const navigation = useRootNavigation();
  return (
    <Screen testID="HomeScreen">
      <Button text="Account" onPress={() => navigation.navigate('Account')} />
    </Screen>
  );
}
