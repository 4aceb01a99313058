/*
 * Ties the route names of the funding modal to their components.
 */
import { DeeplinkFundingView, WithdrawView } from './DeeplinkFundingView';
import { FundingModal } from './FundingModal';

export const screens = {
  FundingModal,
  DeeplinkFunding: DeeplinkFundingView,
  Withdraw: WithdrawView,
};
