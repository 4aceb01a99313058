/*
 * Lets the customer type how much to stake of each of several assets, all in the display currency,
 * and leads on to the review. What is typed goes into a draft shared with the surrounding stack,
 * while the amounts shown, checked and added up are read back from a hook. Validation and total
 * are worked out anew on each render from those amounts, and together decide whether the review
 * can be opened. No amounts are passed along when it opens.
 */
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
import { useStackNavigation } from '../../../base/navigation';
import { TradeAssetIcon, useAssetName } from '../../../markets/markets';

import { useDescribeRates } from '../rateTexts';
import { MultiAssetNumberInput } from './MultiAssetNumberInput';
import { useStakeDraft } from './MultiAssetStakingStack';
import { useTranslation } from './texts';
import { useStakeAmounts } from './useStakeAmounts';
import type { StakeableAsset } from './useStakeableAssets';

interface AssetFieldProps {
  item: StakeableAsset;
  amount: number;
  /**
   * Undefined when the amount is acceptable. Otherwise the value is also the last part of the key
   * of the error text, so a new kind of error needs a text of its own.
   */
  error: 'MINIMUM_ALLOCATION_NOT_MET' | 'MAXIMUM_ALLOCATION_EXCEEDED' | undefined;
  onChange: (amount: number) => void;
}

function AssetField({ item, amount, error, onChange }: AssetFieldProps) {
  const { t } = useTranslation();
  const { asset, minAmountQuote, maxAmountQuote } = item;
  const { formatMinimum } = useLimitFormatters(useDisplayCurrency());
  // Rounded down so that the text doesn't promise more than there is: shown to two digits, 10.009
  // reads 10.00 and not 10.01.
  const formatHeld = useQuoteAssetFormatter({ rounding: 'down', isOwn: true });
  const name = useAssetName({ asset, asset_class: 'currency' }) ?? asset;
  const { rate, promotion } = useDescribeRates()(item.strategy);
  const most = formatHeld(maxAmountQuote);
  // The error text names the limit that was broken: the minimum if the amount is too low,
  // otherwise the same maximum that is shown as available. Without an error the value goes unused,
  // since no text is built.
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

export function MultiAssetStakingAmounts() {
  const { t } = useTranslation();
  const navigation = useStackNavigation<'MultiAssetStaking'>();
  const { assets, amounts, isKnown, isError, refetch } = useStakeAmounts();
  // An edit replaces the entry of its own asset in typed and copies the others. Without that copy,
  // typing in one field would discard what was typed in the rest.
  const { typed, setTyped } = useStakeDraft();
  const format = useAssetFormatter(useDisplayCurrency());

  // Every asset is handed over, with 0 where it has no amount yet, so the validation sees the
  // whole selection. Its result is keyed by asset, which lets each field pick out its own error.
  const errors = getMultiAssetStakingValidation(
    assets.map((item) => ({ ...item, selectedAmountQuote: amounts[item.asset] ?? 0 })),
  );
  // The amounts can be added across assets because they are all in the display currency. Decimal
  // avoids binary rounding, so 0.1 and 0.2 make 0.3 and not 0.30000000000000004. The leading 0
  // gives the sum an argument even when the list is empty.
  const total = Decimal.sum(0, ...assets.map(({ asset }) => amounts[asset] ?? 0));
  // One faulty field blocks the review for all: 50 in one asset and an amount below the minimum in
  // another is not enough. A total of 0 blocks it too, even when no field has an error.
  const canReview = total.gt(0) && Object.keys(errors).length === 0;

  // The list is given to QueryState only once it is known. Until then it gets undefined, so that
  // assets still loading aren't taken for there being none to stake.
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
          <MainAction
            disabled={!canReview}
            onPress={() => navigation.navigate('MultiAssetStakingReview')}
            text={t('EARN.MULTI_ASSET.REVIEW')}
          />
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
            query={{ data: isKnown ? assets : undefined, isError, refetch }}
          >
            {(stakeable) =>
              stakeable.map((item) => (
                <AssetField
                  key={item.asset}
                  amount={amounts[item.asset] ?? 0}
                  error={errors[item.asset]}
                  item={item}
                  onChange={(amount) => setTyped({ ...typed, [item.asset]: amount })}
                />
              ))
            }
          </QueryState>
        </Layout>
      </Screen.ScrollView>
    </KeyboardAwareScreen>
  );
}
