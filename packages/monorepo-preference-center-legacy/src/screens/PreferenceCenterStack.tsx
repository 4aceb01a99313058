import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { BundleSelectScreen } from './BundleSelectScreen';
import { PreferencesScreen } from './PreferencesScreen';
import { PreferenceCenterRoutes } from './routes';

export { PreferenceCenterRoutes };

const Stack = createNativeStackNavigator();

export const PreferenceCenterStack = () => (
  <Stack.Navigator screenOptions={{ headerShown: false }}>
    <Stack.Screen component={BundleSelectScreen} name={PreferenceCenterRoutes.BundleSelectScreen} />
    <Stack.Screen component={PreferencesScreen} name={PreferenceCenterRoutes.PreferencesScreen} />
  </Stack.Navigator>
);
