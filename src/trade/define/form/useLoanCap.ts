/*
 * Lowers a trade's limits to what outstanding loans leave free. It first decides from the trade
 * alone whether loans can matter, then asks for the active loans, and only if there are some for
 * the available amount. The result has the same shape as the limits given, so a caller can use it
 * in their place.
 */
import {
  capStringAmountBounds,
  getLoanCollateralStatus,
  hasStringAmountBoundsCap,
  useBorvikLoans,
} from '@frontend/consumer-loans';
import { useBooleanFlag } from '@frontend/monorepo-feature-flags-legacy';
import { useSelector } from 'react-redux';
import { useConvertedLoanAvailableAmount } from '../../../borrow/loanAmounts';
import { assetSelector } from '../../../markets';
import { fundingTypeOf, runsLater, type Trade } from './trade';
import type { TradeLimits } from './useTradeLimits';

/** Who owes money can't trade what secures their loans for what secures none. */
export function useLoanCap(trade: Trade, limits: TradeLimits): TradeLimits {
  const { spendAsset, receiveAsset } = trade;
  const received = useSelector((state: Parameters<typeof assetSelector>[0]) =>
    assetSelector(state, { assetName: receiveAsset?.asset ?? '' }),
  );
  const status = getLoanCollateralStatus({ collateralValue: received?.collateral_value });
  // The flag's hook stands first so that `&&` can't skip it; React needs the same hooks on each
  // render. The cap concerns only trades paid from the balance that run now and buy an asset with
  // the status `non_collateral`.
  const isAsked =
    useBooleanFlag('enableConsumerLoans') &&
    fundingTypeOf(trade) === 'balance' &&
    !runsLater(trade) &&
    receiveAsset !== undefined &&
    status === 'non_collateral';
  // Each query waits for the one before: without a reason to ask, neither runs.
  const { loans } = useBorvikLoans({ status: 'active', enabled: isAsked, refetchInterval: false });
  const free = useConvertedLoanAvailableAmount({
    targetAsset: spendAsset?.asset,
    enabled: isAsked && Boolean(loans?.length),
  });
  const { bounds } = limits;
  // Without bounds there is nothing to lower, and the limits pass through as they are.
  const isCapped =
    free.isLoansUser && bounds && hasStringAmountBoundsCap(bounds, free.availableAmount);
  // The very same object goes back, so an uncapped trade sees no change of identity.
  if (!isCapped) return limits;
  // `maxAmount` must follow the capped bounds, or the form would offer more than they allow.
  const capped = { ...bounds, ...capStringAmountBounds(bounds, free.availableAmount) };
  return { ...limits, bounds: capped, maxAmount: capped.max, isCappedByLoans: true };
}
