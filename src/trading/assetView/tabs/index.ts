export { ActivityTab } from './ActivityTab';
export { OrderTab } from './OrderTab';
export { OverviewTab } from './OverviewTab';
export { TAB_CONFIG, type TabId } from './TabFrame';
