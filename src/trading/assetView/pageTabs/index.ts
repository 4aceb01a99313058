export { ActivityTab } from './ActivityTab';
export { OrderTab } from './OrderTab';
export { TAB_CONFIG, type TabId } from './TabFrame';
