/*
 * Lays out the Earn tab: the shared earn frame, topped by the tab header.
 */
import { TabBarPlaceHolder } from '../../components/TabBar';
import { EarnActions, EarnFrame } from '../../money/earn';
import { TabNavBar } from '../header';

export const EarnTab = () => (
  <EarnFrame header={<TabNavBar actions={<EarnActions />} screen="Earn" />}>
    <TabBarPlaceHolder />
  </EarnFrame>
);
