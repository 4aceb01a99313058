import { appReady } from '@frontend/app-core';
import { isAuthenticatedSelector } from '@frontend/monorepo-auth-native-legacy';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useDispatch, useSelector } from 'react-redux';
import { AccountScreen } from '../account/AccountScreen';
import { navigationRef, type RootParamList } from '../navigation';
import { HomeTabs } from './HomeTabs';
import { SignInRouter } from './SignInRouter';

const Stack = createNativeStackNavigator<RootParamList>();

export function RootRouter() {
  const dispatch = useDispatch();
  const isAuthenticated = useSelector(isAuthenticatedSelector);
  return (
    <NavigationContainer ref={navigationRef} onReady={() => dispatch(appReady())}>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        <Stack.Screen name="HomeTabs" component={HomeTabs} />
        <Stack.Screen name="SignInRouter" component={SignInRouter} />
        {isAuthenticated && <Stack.Screen name="Account" component={AccountScreen} />}
      </Stack.Navigator>
    </NavigationContainer>
  );
}
