/*
 * Shows what the customer can withdraw, in the base currency and in the one that is withdrawn,
 * followed by the limits of the method. The first rows take their amounts from useLimitsOfMethod,
 * the last one from the calculated limits on the method itself, so they may fill in at different
 * moments. A row without an amount shows as loading until it has one.
 */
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
import { useLimitsOfMethod } from '../../data';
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
  const { asset = '', calculatedLimits } = selectedSDKMethod ?? {};
  // Without a base currency the withdrawn one stands in, and then all rows are in the same
  // currency.
  const base = useFxBaseCurrency(asset) ?? asset;
  const { leaving } = useLimitsOfMethod(selectedSDKMethod);

  const display = (shown: string) => ({ asset: shown, assetToShow: shown, formatAmountFn });
  // Only undefined counts as loading; an amount of 0 is shown as such. The formatter for own
  // amounts must come after the spread, as display brings another one that it has to replace.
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
  // While leaving is undefined the balance row is there and loads. Once leaving has come without a
  // balance the row is dropped, since it would otherwise load for ever.
  const items = [
    // The backend may tell no more than what can leave.
    ...(leaving && leaving.balance === undefined ? [] : [row(balance, base, leaving?.balance)]),
    row(t('OneFunding.FxBalance.Available'), base, leaving?.limit),
    row(t('OneFunding.FxBalance.Worth'), asset, calculatedLimits?.data?.maxAmount),
  ];
  // Here the general formatter from display is kept, unlike in the rows above.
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
