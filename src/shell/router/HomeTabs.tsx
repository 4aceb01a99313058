import { isAuthenticatedSelector } from '@frontend/monorepo-auth-native-legacy';
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { useSelector } from 'react-redux';
import { FeatureScreen } from '../../base/router/FeatureScreen';
import { withFreshParams } from '../../base/router/freshParams';
import { useOfferedRoutes } from '../../base/router/useOfferedRoutes';
import { WelcomeScreen } from '../../tabs/home/WelcomeScreen';
<<<<<<< HEAD:src/shell/router/HomeTabs.tsx
import { TabBar } from '../tabBar/TabBar';
=======
import { FeatureScreen } from './FeatureScreen';
import { withFreshParams } from './freshParams';
import { useOfferedRoutes } from './useOfferedRoutes';
>>>>>>> 10373fa3 (Lead to the same screen the second time, and load later what an outage kept away):src/base/router/HomeTabs.tsx

const Tabs = createBottomTabNavigator();

export function HomeTabs() {
  const isAuthenticated = useSelector(isAuthenticatedSelector);
  const tabs = useOfferedRoutes('HomeTabs');
  return (
    <Tabs.Navigator
      UNSTABLE_router={withFreshParams}
      screenOptions={{ headerShown: false }}
      tabBar={(props) => <TabBar {...props} />}
    >
      {tabs.map((registered) => (
        <Tabs.Screen key={registered.name} name={registered.name}>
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
