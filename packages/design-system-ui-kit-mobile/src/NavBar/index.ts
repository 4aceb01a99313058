export { NavBar, type NavBarProps } from './NavBar';
export { NavBarContext, NavBarProvider } from './NavBarContext';
export { NavBarTitle, type NavBarTitleProps } from './NavBarTitle';
export {
  NAV_BAR_MIN_HEIGHT,
  NavBarHeightProvider,
  type NavBarHeightProviderProps,
  useNavBarHeight,
  useNavBarHeightContext,
} from './navBarHeight';
export { useIsTradeTheme } from './useIsTradeTheme';
export { useNavBarCenterComponentPadding } from './useNavBarCenterComponentPadding';
