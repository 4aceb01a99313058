import { isAuthenticatedSelector } from '@frontend/monorepo-auth-native-legacy';
import { createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { useSelector } from 'react-redux';
import { TabBar } from '../components/TabBar';
import { HomeScreen } from '../home/HomeScreen';
import { WelcomeScreen } from '../home/WelcomeScreen';
import type { HomeTabsParamList } from '../navigation';
import { PortfolioScreen } from '../portfolio';

const Tabs = createBottomTabNavigator<HomeTabsParamList>();

export function HomeTabs() {
  const isAuthenticated = useSelector(isAuthenticatedSelector);
  return (
    <Tabs.Navigator
      screenOptions={{ headerShown: false }}
      tabBar={(props) => <TabBar {...props} />}
    >
      <Tabs.Screen name="Home" component={isAuthenticated ? HomeScreen : WelcomeScreen} />
      <Tabs.Screen name="Portfolio" component={PortfolioScreen} />
    </Tabs.Navigator>
  );
}
