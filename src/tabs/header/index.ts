export { HeaderLeftUserAvatar } from './HeaderLeftUserAvatar';
export { TabNavBar } from './TabNavBar';
