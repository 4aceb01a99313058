import type { OneFundingScreenProps } from '../../../core/kit';
import {
  useFundingSDKFormatAmountFn,
  useFundingSelectedSDKMethod,
  useOneFundingDepComponents,
} from '../../context';
import { useSecuresLoansText } from '../../data/selection/useLoanWithdrawalGuard';
import {
  Body,
  useDisplayCurrencyTogglerWithSDKGroupedInfoItemsComponent,
  useFundingSDKGroupedInfoItems,
  useOneFundingScreenCommonCallbacks,
} from '../shared';
import { useTranslation } from './texts';

/** From the balance down to what can be withdrawn now: its holds and its limits. */
export function useWithdrawalAvailableBalanceScreen(): OneFundingScreenProps {
  const { t } = useTranslation();
  const { Layout, Text } = useOneFundingDepComponents();
  const { onBack } = useOneFundingScreenCommonCallbacks();
  const sdkMethod = useFundingSelectedSDKMethod();
  const { asset, assetClass, fees, inputAmountType } = sdkMethod ?? {};
  const securesLoans = useSecuresLoansText(sdkMethod);
  const {
    assetToShow,
    assetRateInDisplayCurrency: rateInAssetToShow,
    SDKGroupedInfoItemsWithDisplayCurrencyToggler: Rows,
  } = useDisplayCurrencyTogglerWithSDKGroupedInfoItemsComponent(asset, assetClass);
  const rows = useFundingSDKGroupedInfoItems('WithdrawalInitial', {
    assetToShow,
    rateInAssetToShow,
    formatOwnAmountFn: useFundingSDKFormatAmountFn({ isOwn: true }),
  });
  return {
    title: t('OneFunding.AvailableBalance.Title'),
    onBack,
    bodyMiddleContent: (
      <Layout gap={3}>
        <Rows sdkGroupedInfoItems={rows} />
        {securesLoans && (
          <Text tone="neutral" type="body3">
            {securesLoans}
          </Text>
        )}
        {fees?.hasAnyFees && inputAmountType === 'Net' && (
          <Text tone="neutral" type="body3">
            {t('OneFunding.AvailableBalance.FeeNote')}
          </Text>
        )}
      </Layout>
    ),
    bodyBottomContent: <Body.BottomButton onPress={onBack} text={t('COMMON.GOT_IT')} />,
  };
}
