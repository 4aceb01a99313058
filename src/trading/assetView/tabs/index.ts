export { ActivityTab } from '../../../tabs/assetPage/ActivityTab';
export { OverviewTab } from '../../../tabs/assetPage/OverviewTab';
export { OrderTab } from './OrderTab';
export { TAB_CONFIG, type TabId } from './TabFrame';
