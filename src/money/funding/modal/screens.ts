import { DeeplinkFundingView, WithdrawView } from './DeeplinkFundingView';
import { DepositAddressVerificationView } from './DepositAddressVerificationView';
import { FundingModal } from './FundingModal';

export const screens = {
  FundingModal,
  DepositAddressVerification: DepositAddressVerificationView,
  DeeplinkFunding: DeeplinkFundingView,
  Withdraw: WithdrawView,
};
