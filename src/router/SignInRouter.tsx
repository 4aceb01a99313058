import {
  getPanelLayout,
  useBottomSheetBackgroundColor,
} from '@frontend/design-system-ui-kit-mobile';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { signInScreens } from '../signIn/signInScreens';

const Stack = createNativeStackNavigator();

/** A route whose name ends in "Panel" is shown as a sheet over the screen before it. */
export function SignInRouter() {
  const panel = getPanelLayout({ backgroundColor: useBottomSheetBackgroundColor() });
  return (
    <Stack.Navigator initialRouteName="SignIn" screenOptions={{ headerShown: false }}>
      {Object.entries(signInScreens).map(([name, component]) => (
        <Stack.Screen
          key={name}
          name={name}
          component={component}
          options={name.endsWith('Panel') ? panel : undefined}
        />
      ))}
    </Stack.Navigator>
  );
}
