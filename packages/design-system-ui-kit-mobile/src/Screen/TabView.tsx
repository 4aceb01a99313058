import { Activity, type ReactNode, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { ScreenListContext } from './screenList';

export interface TabViewProps<Route extends { key: string }> {
  navigationState: { index: number; routes: readonly Route[] };
  renderScene: (props: { route: Route }) => ReactNode;
  style?: StyleProp<ViewStyle>;
}

/**
 * Shows one of several scenes. Those that were opened keep their state and their place, but follow
 * nothing while another is shown: hiding runs the clean-up of their effects, and showing the effects.
 * So what a clean-up ends, an effect must make. The view keeps clear of the header for its scenes.
 */
export function TabView<Route extends { key: string }>({
  navigationState: { index, routes },
  renderScene,
  style,
}: TabViewProps<Route>) {
  const shownKey = routes[index]?.key;
  const [openedKeys, setOpenedKeys] = useState<readonly string[]>([]);
  if (shownKey !== undefined && !openedKeys.includes(shownKey)) {
    setOpenedKeys([...openedKeys, shownKey]);
  }
  return (
    <View style={[styles.view, style]}>
      <ScreenListContext value={undefined}>
        {routes
          .filter(({ key }) => openedKeys.includes(key))
          .map((route) => (
            <Activity key={route.key} mode={route.key === shownKey ? 'visible' : 'hidden'}>
              <View style={styles.view}>{renderScene({ route })}</View>
            </Activity>
          ))}
      </ScreenListContext>
    </View>
  );
}

const styles = StyleSheet.create({ view: { flex: 1 } });
