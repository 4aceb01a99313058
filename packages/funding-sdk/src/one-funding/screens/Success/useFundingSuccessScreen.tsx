import { Check, Clock } from '@frontend/design-system-icons';
import { AmountFormatPreset, FundingFlowKey, FundingMode } from '../../../core/constants';
import type { OneFundingScreenProps } from '../../../core/kit';
import {
  getBig,
  isInstantProcessingTime,
  useExperimentVariantWithTracking,
} from '../../../core/utils';
import { useFundingSDKPrivateStore, useIsMobile, useOneFundingRouteParams } from '../../context';
import { useIsPro } from '../../data/limits/accountFacts';
import { InfoMessage, useOneFundingScreenCommonCallbacks } from '../shared';
import { MoneyGramPickupCard } from './MoneyGramPickupCard';
import { SuccessBottomButtons } from './SuccessBottomButtons';
import { useTranslation } from './texts';
import { useDepositCreditForTradeCta } from './useDepositCreditForTradeCta';

export function useFundingSuccessScreen(): OneFundingScreenProps {
  const { t } = useTranslation();
  const { onClose } = useOneFundingScreenCommonCallbacks();
  const {
    basePublicStore,
    selectedSDKMethod: method,
    formatAmountFn,
  } = useFundingSDKPrivateStore();
  const { mode = FundingMode.Deposit, asset = '', inputAmount } = basePublicStore;
  const { transactionId, approvalRequestId, isPending, credited, ...params } =
    useOneFundingRouteParams();
  const [isPro, isMobile] = [useIsPro(), useIsMobile()];

  const isDeposit = mode === FundingMode.Deposit;
  const { isDepositCredited } = useDepositCreditForTradeCta({
    transactionId,
    shouldPoll:
      isDeposit && isPending !== false && isInstantProcessingTime(method?.texts.processingTime),
  });
  const hasArrived = isDeposit && (isPending === false || isDepositCredited);
  const hasTradeOffer = hasArrived && Boolean(method?.models.assetInfo.isFiat);
  const { variant } = useExperimentVariantWithTracking('funding_success_trade_cta', {
    enabled: hasTradeOffer,
  });
  const isMoneyGramCashPickup = method?.flowKey === FundingFlowKey.MoneyGramWithdrawal;

  const made = isMoneyGramCashPickup ? 'cashPickup' : mode;
  const underWay = approvalRequestId ? 'approval' : made;
  const outcome = hasArrived ? 'arrived' : underWay;
  const isDone = outcome === 'arrived' || outcome === 'withdraw' || outcome === 'cashPickup';
  const format = AmountFormatPreset['$1,500 | 0.2002002 ETH'];
  const { amount: total = inputAmount, fee = 0 } = params.transaction ?? {};
  const collected = isMoneyGramCashPickup ? getBig(total)?.minus(fee).toFixed() : undefined;
  const { amount, asset: shownAsset } = credited ?? {
    amount: params.amount ?? collected ?? inputAmount,
    asset,
  };
  const shown = amount && formatAmountFn(amount, shownAsset, format, 'formattedAmountWithAsset');
  return {
    variant: 'centered-info',
    onClose,
    bodyMiddleContent: (
      <InfoMessage
        icon={{
          type: 'VDSIcon',
          vdsIcon: isDone ? Check : Clock,
          tone: isDone ? 'positive' : 'neutral',
          circle: true,
        }}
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
        isProDepositPending={isPro && isDeposit && !hasArrived}
        isProEnhancedSuccess={isPro && hasTradeOffer}
        isWeb={!isMobile}
      />
    ),
  };
}
