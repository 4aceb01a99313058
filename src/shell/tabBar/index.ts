export { TabBar } from './TabBar';
export { useTabTitles } from './useTabs';
