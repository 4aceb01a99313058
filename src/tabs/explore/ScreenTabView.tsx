import {
  TabView,
  type TabViewProps,
  useScreenListProps,
} from '@frontend/design-system-ui-kit-mobile';

/** The views of the tabs below a screen's header. */
export const ScreenTabView = <Route extends { key: string }>({
  style,
  ...props
}: TabViewProps<Route>) => (
  <TabView {...props} style={[useScreenListProps().contentContainerStyle, style]} />
);
