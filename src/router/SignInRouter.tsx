import {
  getPanelLayout,
  useBottomSheetBackgroundColor,
} from '@frontend/design-system-ui-kit-mobile';
import { SignInResetProvider } from '@frontend/security-mobile';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { signInPanels, signInScreens } from '../signIn/signInScreens';

const Stack = createNativeStackNavigator();

export function SignInRouter() {
  const panel = getPanelLayout({ backgroundColor: useBottomSheetBackgroundColor() });
  return (
    <SignInResetProvider>
      <Stack.Navigator initialRouteName="SignIn" screenOptions={{ headerShown: false }}>
        {Object.entries(signInScreens).map(([name, component]) => (
          <Stack.Screen
            key={name}
            name={name}
            component={component}
            options={name in signInPanels ? panel : undefined}
          />
        ))}
      </Stack.Navigator>
    </SignInResetProvider>
  );
}
