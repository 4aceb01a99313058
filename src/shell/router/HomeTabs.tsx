import { clearOfBarOnFocus } from '@frontend/design-system-ui-kit-mobile';
import { isAuthenticatedSelector } from '@frontend/monorepo-auth-native-legacy';
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { useSelector } from 'react-redux';
import { FeatureScreen, useOfferedRoutes, withFreshParams } from '../../base/router';
import { useTabBarHeight } from '../../components/TabBar';
import { WelcomeScreen } from '../../tabs/home';
import { TabBar, useTabTitles } from '../tabBar';

const Tabs = createBottomTabNavigator();

export function HomeTabs() {
  const isAuthenticated = useSelector(isAuthenticatedSelector);
  const titleOf = useTabTitles();
  const sceneStyle = clearOfBarOnFocus(useTabBarHeight());
  const tabs = useOfferedRoutes('HomeTabs');
  return (
    <Tabs.Navigator
      UNSTABLE_router={withFreshParams}
      screenOptions={{ headerShown: false, sceneStyle }}
      tabBar={(props) => <TabBar {...props} />}
    >
      {tabs.map((registered) => (
        <Tabs.Screen
          key={registered.name}
          name={registered.name}
          options={{ title: titleOf(registered.name) }}
        >
          {({ route }) =>
            // A visitor's first screen is the only one that waits for nothing.
            registered.name === 'Home' && !isAuthenticated ? (
              <WelcomeScreen />
            ) : (
              <FeatureScreen registered={registered} route={route} />
            )
          }
        </Tabs.Screen>
      ))}
    </Tabs.Navigator>
  );
}
