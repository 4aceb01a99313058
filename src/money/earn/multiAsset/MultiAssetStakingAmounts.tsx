import {
  Actions,
  KeyboardAwareScreen,
  Layout,
  MainAction,
  QueryState,
  Screen,
  Text,
} from '@frontend/design-system-ui-kit-mobile';
import { getMultiAssetStakingValidation, useDisplayCurrency } from '@frontend/earn-sdk';
import {
  useAssetFormatter,
  useLimitFormatters,
  useQuoteAssetFormatter,
} from '@frontend/formatting-core';
import { Decimal } from 'decimal.js';
import { useSelector } from 'react-redux';
import { useStackNavigation } from '../../../base/navigation';
import { balancesVisibilitySelector } from '../../../base/preferences';
import { TradeAssetIcon, useAssetName } from '../../../markets/markets';

import { useIsMultipleAssetStakingEnabled } from '../gates/features';
import { useDescribeRates } from '../rateTexts';
import { MultiAssetNumberInput } from './MultiAssetNumberInput';
import { type StakeAmounts, useStakeDraft } from './MultiAssetStakingStack';
import { useTranslation } from './texts';
import { type StakeableAsset, useStakeableAssets } from './useStakeableAssets';

interface AssetFieldProps {
  item: StakeableAsset;
  amount: number;
  error: 'MINIMUM_ALLOCATION_NOT_MET' | 'MAXIMUM_ALLOCATION_EXCEEDED' | undefined;
  onChange: (amount: number) => void;
}

function AssetField({ item, amount, error, onChange }: AssetFieldProps) {
  const { t } = useTranslation();
  const { asset, minAmountQuote, maxAmountQuote } = item;
  const { formatMinimum } = useLimitFormatters(useDisplayCurrency());
  const formatHeld = useQuoteAssetFormatter({ rounding: 'down', isOwn: true });
  const name = useAssetName({ asset, asset_class: 'currency' }) ?? asset;
  const { rate, promotion } = useDescribeRates()(item.strategy);
  const most = formatHeld(maxAmountQuote);
  const bound = error === 'MINIMUM_ALLOCATION_NOT_MET' ? formatMinimum(minAmountQuote) : most;
  return (
    <Layout gap={3} spacingVertical={3}>
      <Layout align="center" gap={3} horizontal>
        <TradeAssetIcon asset={asset} assetClass="currency" size="lg" />
        <Layout flex>
          <Text type="label1">{name}</Text>
          <Text tone="neutral" type="body3">
            {t('EARN.MULTI_ASSET.AVAILABLE', { amount: most })}
          </Text>
          {promotion && (
            <Text tone="neutral" type="body3">
              {promotion}
            </Text>
          )}
        </Layout>
        <Text tone="positive" type="label2">
          {rate}
        </Text>
      </Layout>
      <MultiAssetNumberInput
        error={error && t(`EARN.MULTI_ASSET.ERROR.${error}`, { amount: bound })}
        label={t('EARN.MULTI_ASSET.AMOUNT_OF', { asset })}
        onChange={(_text, next) => onChange(next)}
        value={amount > 0 ? String(amount) : ''}
      />
    </Layout>
  );
}

const toDefaults = (assets: readonly StakeableAsset[], percentage: number): StakeAmounts =>
  Object.fromEntries(
    assets.map(({ asset, maxAmountQuote }) => [
      asset,
      Decimal.mul(maxAmountQuote, percentage)
        .div(100)
        .toDecimalPlaces(2, Decimal.ROUND_DOWN)
        .toNumber(),
    ]),
  );

export function MultiAssetStakingAmounts() {
  const { t } = useTranslation();
  const navigation = useStackNavigation<'MultiAssetStaking'>();
  const { assets, isLoading, isError, refetch } = useStakeableAssets();
  const { defaultPercentage } = useIsMultipleAssetStakingEnabled();
  const draft = useStakeDraft();
  const areHidden = !useSelector(balancesVisibilitySelector);
  // Who hides what they have would find all of it typed in.
  const amounts = draft.amounts ?? toDefaults(assets, areHidden ? 0 : defaultPercentage);
  const format = useAssetFormatter(useDisplayCurrency());

  const errors = getMultiAssetStakingValidation(
    assets.map((item) => ({ ...item, selectedAmountQuote: amounts[item.asset] ?? 0 })),
  );
  const total = Decimal.sum(0, ...assets.map(({ asset }) => amounts[asset] ?? 0));
  const canReview = total.gt(0) && Object.keys(errors).length === 0;

  function review() {
    draft.setAmounts(amounts);
    navigation.navigate('MultiAssetStakingReview');
  }
  return (
    <KeyboardAwareScreen
      footer={
        <Actions>
          <Layout align="center" horizontal justify="between">
            <Text tone="neutral">{t('EARN.MULTI_ASSET.TOTAL')}</Text>
            <Text aria-live="polite" type="heading6">
              {format(total)}
            </Text>
          </Layout>
          <MainAction disabled={!canReview} onPress={review} text={t('EARN.MULTI_ASSET.REVIEW')} />
        </Actions>
      }
      header={<Screen.NavBar onBack={navigation.goBack} />}
      scrollable
      spacingHorizontal={5}
      testID="MultiAssetStakingAmounts"
    >
      <Screen.ScrollView keyboardShouldPersistTaps="handled">
        <Layout gap={5} spacingBottom={5} spacingTop={4}>
          <Layout gap={2}>
            <Text accessibilityRole="header" type="editorial4">
              {t('EARN.MULTI_ASSET.TITLE')}
            </Text>
            <Text tone="neutral">{t('EARN.MULTI_ASSET.BODY')}</Text>
          </Layout>
          <QueryState
            empty={{ body: t('EARN.MULTI_ASSET.NONE') }}
            name="multi-asset-staking"
            query={{ data: isLoading ? undefined : assets, isError, refetch }}
          >
            {(stakeable) =>
              stakeable.map((item) => (
                <AssetField
                  key={item.asset}
                  amount={amounts[item.asset] ?? 0}
                  error={errors[item.asset]}
                  item={item}
                  onChange={(amount) => draft.setAmounts({ ...amounts, [item.asset]: amount })}
                />
              ))
            }
          </QueryState>
        </Layout>
      </Screen.ScrollView>
    </KeyboardAwareScreen>
  );
}
