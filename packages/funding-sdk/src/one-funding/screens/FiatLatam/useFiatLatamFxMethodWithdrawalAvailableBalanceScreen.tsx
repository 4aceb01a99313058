import type { OneFundingScreenProps } from '../../../core/kit';
import type { FundingSDKInfoItem } from '../../../core/types';
import {
  createSDKInfoAssetAmount,
  getWithdrawalTransactionLimitGroupedInfoItems,
  normalizeOneFundingAssetName,
} from '../../../core/utils';
import {
  useFundingSDKFormatAmountFn,
  useFundingSDKTranslation,
  useFundingSelectedSDKMethod,
  useOneFundingDepComponents,
} from '../../context';
import { useFundingLimits } from '../../data';
import { useFxBaseCurrency } from '../../data/fxRate/useFxBaseCurrency';
import { Body, useOneFundingScreenCommonCallbacks } from '../shared';
import { useTranslation } from './texts';

/** The balance in its own currency, and what it comes to in the one that is withdrawn. */
export function useFiatLatamFxMethodWithdrawalAvailableBalanceScreen(): OneFundingScreenProps {
  const { t } = useTranslation();
  const translateFn = useFundingSDKTranslation().t;
  const { SDKGroupedInfoItems } = useOneFundingDepComponents();
  const { onBack } = useOneFundingScreenCommonCallbacks();
  const formatAmountFn = useFundingSDKFormatAmountFn();
  const formatOwnAmountFn = useFundingSDKFormatAmountFn({ isOwn: true });
  const selectedSDKMethod = useFundingSelectedSDKMethod();
  const { mode, asset = '', assetClass, calculatedLimits } = selectedSDKMethod ?? {};
  const base = useFxBaseCurrency(asset) ?? asset;
  const { limit } = useFundingLimits(mode, { asset, asset_class: assetClass }).data ?? {};

  const display = (shown: string) => ({ asset: shown, assetToShow: shown, formatAmountFn });
  const row = (
    label: string,
    shown: string,
    amount: number | string | undefined,
  ): FundingSDKInfoItem => ({
    label,
    value:
      amount === undefined
        ? undefined
        : createSDKInfoAssetAmount({
            ...display(shown),
            formatAmountFn: formatOwnAmountFn,
            amount,
          }),
    isLoading: amount === undefined,
  });
  const balance = t('OneFunding.FxBalance.Balance', { asset: normalizeOneFundingAssetName(base) });
  const items = [
    row(balance, base, limit?.balance),
    row(t('OneFunding.FxBalance.Available'), base, limit?.limit),
    row(t('OneFunding.FxBalance.Worth'), asset, calculatedLimits?.data?.maxAmount),
  ];
  const ofMethod = getWithdrawalTransactionLimitGroupedInfoItems({
    ...display(asset),
    selectedSDKMethod,
    translateFn,
  });
  return {
    title: t('OneFunding.FxBalance.Title'),
    onBack,
    bodyMiddleContent: (
      <SDKGroupedInfoItems sdkGroupedInfoItems={[{ groupTitle: '', items }, ...ofMethod]} />
    ),
    bodyBottomContent: <Body.BottomButton onPress={onBack} text={t('COMMON.GOT_IT')} />,
  };
}
