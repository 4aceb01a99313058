/*
 * Builds the screen shown after a deposit or withdrawal was submitted. The route and the store
 * tell what was made, and two status hooks tell whether a deposit has since been credited or has
 * failed. One outcome is derived from these facts and selects title and text, while separate flags
 * go to SuccessBottomButtons. Since the hooks go on asking, an open screen can change from
 * 'deposit' to 'arrived' or 'failed' by itself.
 */
import { Check, Clock, WarningCircle } from '@frontend/design-system-icons';
import {
  AmountFormatPreset,
  FundingFlowKey,
  FundingMode,
  FundingSDKTransactionStatus as Status,
} from '../../../core/constants';
import type { OneFundingScreenProps } from '../../../core/kit';
import {
  getBig,
  isInstantProcessingTime,
  useExperimentVariantWithTracking,
} from '../../../core/utils';
import {
  useFundingSDKPrivateStore,
  useIsMobile,
  useOneFundingDepHooks,
  useOneFundingRouteParams,
} from '../../context';
import { useIsPro } from '../../data/limits/accountFacts';
import { useFollowedDeposit } from '../deposits/useFollowedDeposit';
import { InfoMessage, useOneFundingScreenCommonCallbacks } from '../shared';
import { MoneyGramPickupCard } from './MoneyGramPickupCard';
import { SuccessBottomButtons } from './SuccessBottomButtons';
import { useTranslation } from './texts';
import { useDepositCreditForTradeCta } from './useDepositCreditForTradeCta';

const LOOK_EVERY_MS = 5000;

const ICONS = {
  done: { vdsIcon: Check, tone: 'positive' },
  underWay: { vdsIcon: Clock, tone: 'neutral' },
  failed: { vdsIcon: WarningCircle, tone: 'negative' },
} as const;

export function useFundingSuccessScreen(): OneFundingScreenProps {
  const { t } = useTranslation();
  const { onClose } = useOneFundingScreenCommonCallbacks();
  const {
    basePublicStore,
    selectedSDKMethod: method,
    formatAmountFn,
  } = useFundingSDKPrivateStore();
  const { mode = FundingMode.Deposit, asset = '', inputAmount } = basePublicStore;
  // For a deposit, isPending has three meanings: true is on its way, false has arrived, and
  // undefined leaves it open.
  const { transactionId, approvalRequestId, isPending, credited, ...params } =
    useOneFundingRouteParams();
  const [isPro, isMobile] = [useIsPro(), useIsMobile()];

  const isDeposit = mode === FundingMode.Deposit;
  // The short check is for methods with instant processing, and is skipped when the route already
  // says that nothing is pending.
  const { isDepositCredited } = useDepositCreditForTradeCta({
    transactionId,
    shouldPoll:
      isDeposit && isPending !== false && isInstantProcessingTime(method?.texts.processingTime),
  });
  const isOnItsWay = isDeposit && isPending === true;
  // Followed only if the route calls the deposit pending; otherwise the hook gets no id.
  const status = useFollowedDeposit(isOnItsWay ? transactionId : undefined, LOOK_EVERY_MS).deposit
    ?.status;
  const hasFailed = status === Status.Failure;
  const hasArrived =
    isDeposit && (isPending === false || isDepositCredited || status === Status.Success);
  const mayTrade = useOneFundingDepHooks().useMayTradeToday();
  // An offer needs all three: trading allowed today, the deposit arrived and a fiat asset paid in.
  // The experiment below is enabled under the same condition.
  const hasTradeOffer = mayTrade && hasArrived && Boolean(method?.models.assetInfo.isFiat);
  const { variant } = useExperimentVariantWithTracking('funding_success_trade_cta', {
    enabled: hasTradeOffer,
  });
  const isMoneyGramCashPickup = method?.flowKey === FundingFlowKey.MoneyGramWithdrawal;

  // Each of the next lines may override the one before. A deposit with an approval request goes
  // from 'deposit' to 'approval', becomes 'arrived' once credited, and 'failed' beats them all.
  const made = isMoneyGramCashPickup ? 'cashPickup' : mode;
  const underWay = approvalRequestId ? 'approval' : made;
  const accepted = hasArrived ? 'arrived' : underWay;
  const outcome = hasFailed ? 'failed' : accepted;
  // A withdrawal or cash pickup on its way gets the tick; the clock is kept for deposits and
  // approvals that are still awaited.
  const isWaiting = outcome === 'deposit' || outcome === 'approval';
  const look = isWaiting ? 'underWay' : 'done';
  const format = AmountFormatPreset['$1,500 | 0.2002002 ETH'];
  // The amount of the transaction is preferred to the one typed in. With a total of 100 and a fee
  // of 3, collected is '97'.
  const { amount: total = inputAmount, fee } = params.transaction ?? {};
  // Less is collected than was entered, so without the fee there is no telling how much.
  const collected = fee && getBig(total)?.minus(fee).toFixed();
  // An amount credited according to the route wins over all others and brings its own asset, which
  // is also what the buttons get as paidIn.
  const { amount, asset: shownAsset } = credited ?? {
    amount: params.amount ?? (isMoneyGramCashPickup ? collected : inputAmount),
    asset,
  };
  // Without an amount no sentence is built, since each outcome's Text has a place for one.
  const shown = amount && formatAmountFn(amount, shownAsset, format, 'formattedAmountWithAsset');
  return {
    variant: 'centered-info',
    onClose,
    bodyMiddleContent: (
      <InfoMessage
        icon={{ type: 'VDSIcon', circle: true, ...ICONS[hasFailed ? 'failed' : look] }}
        text={shown && t(`OneFunding.Success.${outcome}.Text`, { amount: shown })}
        title={t(`OneFunding.Success.${outcome}.Title`)}
      >
        {isMoneyGramCashPickup && <MoneyGramPickupCard />}
      </InfoMessage>
    ),
    bodyBottomContent: (
      <SuccessBottomButtons
        {...{ transactionId, hasTradeOffer, isMoneyGramCashPickup, variant }}
        hasApprovalRequest={Boolean(approvalRequestId)}
        isProDepositPending={isPro && isDeposit && !hasArrived && !hasFailed}
        isProEnhancedSuccess={isPro && hasTradeOffer}
        isWeb={!isMobile}
        paidIn={shownAsset}
      />
    ),
  };
}
