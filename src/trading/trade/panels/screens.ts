/*
 * Gathers the panel components under their route names, in one module that the feature imports on
 * demand.
 */
import {
  CanadaClientCertificationInfoPanel,
  CanadianSuitabilityLimitsPanel,
} from './canadianPanels';
import {
  FeeHolidayInfoSheet,
  FractionalShareDisclaimerPanel,
  MarketHoursSpendAssetDisclaimerPanel,
  PDTRestrictedPanel,
  PriceInfoPanel,
  QueuedOrderInfoPanelView,
} from './explainerPanels';
import { InfoPanelView } from './InfoPanelView';
import { RecurringOrderPlaidUpsell } from './RecurringOrderPlaidUpsell';
import { StillLoadingPanel } from './StillLoadingPanel';

/**
 * Each key has to equal a route name in the feature. `InfoPanel` and `QueuedOrderInfoPanel` are
 * written out because their components have other names.
 */
export const screens = {
  CanadaClientCertificationInfoPanel,
  CanadianSuitabilityLimitsPanel,
  FeeHolidayInfoSheet,
  FractionalShareDisclaimerPanel,
  InfoPanel: InfoPanelView,
  MarketHoursSpendAssetDisclaimerPanel,
  PDTRestrictedPanel,
  PriceInfoPanel,
  RecurringOrderPlaidUpsell,
  QueuedOrderInfoPanel: QueuedOrderInfoPanelView,
  StillLoadingPanel,
};
