import { TabBarPlaceHolder } from '../../components/TabBar';
import { EarnActions, EarnFrame } from '../../money/earn/home/EarnView';
import { TabNavBar } from '../header/TabNavBar';

export const EarnTab = () => (
  <EarnFrame header={<TabNavBar actions={<EarnActions />} screen="Earn" />}>
    <TabBarPlaceHolder />
  </EarnFrame>
);
