import { appReady } from '@frontend/app-core';
import {
  getPanelLayout,
  useBottomSheetBackgroundColor,
} from '@frontend/design-system-ui-kit-mobile';
import { isAuthenticatedSelector } from '@frontend/monorepo-auth-native-legacy';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useDispatch, useSelector } from 'react-redux';
import { AccountScreen, LanguageDisclaimerSheet, LanguageScreen } from '../account';
import { appConfig } from '../config';
import { BtcVaultUpsellSheet } from '../earn';
import { MarginCallSheet } from '../loans';
import { navigationRef, type RootParamList } from '../navigation';
import { FtueFullScreenBanner } from '../onboarding';
import { GracePeriodNotification } from '../rewards';
import { SignOutSheet } from '../signIn';
import { HomeTabs } from './HomeTabs';
import { linking } from './linking';
import { RouterStartupEffects } from './RouterStartupEffects';
import { SignInRouter } from './SignInRouter';
import { useNavigationTheme } from './useNavigationTheme';
import { useScreenViewTracking } from './useScreenViewTracking';

const Stack = createNativeStackNavigator<RootParamList>();

function RootStack() {
  const isAuthenticated = useSelector(isAuthenticatedSelector);
  const panel = getPanelLayout({ backgroundColor: useBottomSheetBackgroundColor() });
  return (
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name="HomeTabs" component={HomeTabs} />
      <Stack.Screen name="SignInRouter" component={SignInRouter} />
      {/* These leave the stack with the customer, however the session ends. */}
      {isAuthenticated && (
        <Stack.Group>
          <Stack.Screen name="Account" component={AccountScreen} />
          <Stack.Screen name="SignOutSheet" component={SignOutSheet} options={panel} />
          <Stack.Screen name="Language" component={LanguageScreen} />
          <Stack.Screen
            name="LanguageDisclaimerSheet"
            component={LanguageDisclaimerSheet}
            options={panel}
          />
          <Stack.Screen
            name="FtueFullScreenBanner"
            component={FtueFullScreenBanner}
            options={{ animation: 'slide_from_bottom' }}
          />
          <Stack.Screen
            name="GracePeriodNotification"
            component={GracePeriodNotification}
            options={panel}
          />
          <Stack.Screen
            name="BtcVaultUpsellSheet"
            component={BtcVaultUpsellSheet}
            options={panel}
          />
          <Stack.Screen name="MarginCallSheet" component={MarginCallSheet} options={panel} />
        </Stack.Group>
      )}
    </Stack.Navigator>
  );
}

export function RootRouter() {
  const dispatch = useDispatch();
  const trackScreenView = useScreenViewTracking();
  return (
    <NavigationContainer
      documentTitle={{ formatter: () => appConfig.name }}
      linking={linking}
      onReady={() => {
        trackScreenView();
        // Start-up links wait for this, and need the navigators.
        dispatch(appReady());
      }}
      onStateChange={trackScreenView}
      ref={navigationRef}
      theme={useNavigationTheme()}
    >
      <RootStack />
      <RouterStartupEffects />
    </NavigationContainer>
  );
}
