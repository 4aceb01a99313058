import { Button, Screen } from '@frontend/design-system-ui-kit-mobile';
import { logout } from '@frontend/monorepo-auth-native-legacy';
import { useDispatch } from 'react-redux';
import { useRootNavigation } from '../navigation';

export function AccountScreen() {
  const navigation = useRootNavigation();
  const dispatch = useDispatch();
  return (
    <Screen header={<Screen.NavBar onBack={navigation.goBack} />} testID="AccountScreen">
      <Button text="Sign out" onPress={() => dispatch(logout())} />
    </Screen>
  );
}
