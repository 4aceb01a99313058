export { TAB_BAR_HEIGHT, useTabBarWithButtonsHeight } from './legacy/measures';
export { TabBar, TabBarPlaceHolder, VisitorTabBarPlaceHolder } from './TabBar';
