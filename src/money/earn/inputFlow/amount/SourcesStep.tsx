import {
  Actions,
  Button,
  Card,
  KeyboardAwareScreen,
  Layout,
  Screen,
  Text,
  TextInput,
} from '@frontend/design-system-ui-kit-mobile';
import { type ConvertingAsset, useGetSingleAssetInfo } from '@frontend/earn-sdk';
import { parseDecimal, toPlainText, useAssetFormatter } from '@frontend/formatting-core';
import { Decimal } from 'decimal.js';
import { type ReactNode, useState } from 'react';
import { useStackNavigation } from '../../../../base/navigation';
import {
  getMaxAssetDecimals,
  TradeAssetIcon,
  useAssetName,
  useDisplayCurrency,
} from '../../../../markets/markets';

import { useEarnFlow } from '../EarnFlowContext';
import { useTranslation } from '../texts';
import { EarnConfirmAmountButton } from './EarnConfirmAmountButton';
import { useFormatEarnInputAmount } from './useFormatEarnInputAmount';

type Amounts = Readonly<Record<string, string>>;

const amountOf = (amounts: Amounts, { asset }: ConvertingAsset) =>
  parseDecimal(amounts[asset]) ?? new Decimal(0);

/** In the display currency, at the rate of what is there. */
const getTotal = (sources: readonly ConvertingAsset[], amounts: Amounts): Decimal =>
  sources.reduce((total, source) => {
    if (!source.availableBalance) return total;
    const share = amountOf(amounts, source).div(source.availableBalance);
    return total.plus(share.mul(source.availableBalanceQuote));
  }, new Decimal(0));

interface SourceRowProps {
  source: ConvertingAsset;
  amount: string;
  onChange: (amount: string) => void;
}

function SourceRow({ source, amount, onChange }: SourceRowProps) {
  const { t } = useTranslation();
  const { asset, availableBalance } = source;
  const name = useAssetName({ asset, asset_class: 'currency' });
  const formatted = useAssetFormatter(asset, { decimals: 'asset' })(availableBalance);
  const { data: info } = useGetSingleAssetInfo({ asset });
  const formatInputAmount = useFormatEarnInputAmount(info);
  const isTooMuch = new Decimal(amount || 0).gt(availableBalance);
  return (
    <Layout gap={3} spacingVertical={4}>
      <Layout align="center" gap={3} horizontal>
        <TradeAssetIcon asset={asset} assetClass="currency" size="lg" />
        <Layout flex>
          <Text type="label1">{name}</Text>
          <Text tone={isTooMuch ? 'negative' : 'neutral'} type="body3">
            {t(`EARN_INPUT_FLOW.INPUT.${isTooMuch ? 'TOO_MUCH' : 'AVAILABLE'}`, {
              amount: formatted,
            })}
          </Text>
        </Layout>
        <Button
          accessibilityLabel={`${t('EARN_INPUT_FLOW.INPUT.ALL')} ${asset}`}
          emphasis="medium"
          onPress={() => onChange(formatInputAmount(availableBalance))}
          size="xs"
          text={t('EARN_INPUT_FLOW.INPUT.ALL')}
        />
      </Layout>
      <TextInput
        addon={<Text tone="neutral">{asset}</Text>}
        error={isTooMuch}
        focusOnPress
        format={{ maxDecimals: getMaxAssetDecimals(info, 'funding') }}
        inputMode="formattedNumber"
        label={t('EARN_INPUT_FLOW.INPUT.AMOUNT_OF', { asset })}
        onChange={onChange}
        testID={`EarnSource-${asset}`}
        value={amount}
      />
    </Layout>
  );
}

interface SourcesStepProps {
  sources: readonly ConvertingAsset[];
  header: ReactNode;
  /** Above the list: where else the money can come from. */
  children: ReactNode;
}

/** Amounts of several assets, which one quote converts into the strategy's own. */
export function SourcesStep({ sources, header, children }: SourcesStepProps) {
  const { t } = useTranslation();
  const navigation = useStackNavigation<'EarnAmountInputFlow'>();
  const { asset, draft, setDraft } = useEarnFlow();
  const [amounts, setAmounts] = useState<Amounts>(() =>
    Object.fromEntries(
      Object.entries(draft.assetsToConvert ?? {}).map(([code, amount]) => [
        code,
        toPlainText(amount) ?? '',
      ]),
    ),
  );
  const total = getTotal(sources, amounts);
  const formatTotal = useAssetFormatter(useDisplayCurrency());
  const isFine =
    total.gt(0) &&
    sources.every((source) => amountOf(amounts, source).lte(source.availableBalance));

  // The strategy's own asset is among the sources also when there is none of it.
  const held = sources.filter(({ availableBalance }) => availableBalance > 0);

  function review() {
    const chosen = sources
      .map((source) => [source.asset, amountOf(amounts, source).toNumber()] as const)
      .filter(([, amount]) => amount > 0);
    setDraft({ nativeAmount: '', assetsToConvert: Object.fromEntries(chosen) });
    navigation.navigate('EarnReview');
  }
  return (
    <KeyboardAwareScreen
      footer={
        <Actions>
          <Layout align="center" horizontal justify="between">
            <Text tone="neutral">{t('EARN_INPUT_FLOW.INPUT.TOTAL')}</Text>
            <Text aria-live="polite" type="heading6">{`≈ ${formatTotal(total)}`}</Text>
          </Layout>
          <EarnConfirmAmountButton disabled={!isFine} onConfirm={review} />
        </Actions>
      }
      header={header}
      scrollable
      spacingHorizontal={5}
      testID="EarnSources"
    >
      <Screen.ScrollView keyboardShouldPersistTaps="handled">
        <Layout gap={4} spacingBottom={5}>
          {children}
          <Text tone="neutral" type="body2">
            {t('EARN_INPUT_FLOW.INPUT.CONVERT_BODY', { asset })}
          </Text>
          <Card>
            {held.map((source) => (
              <SourceRow
                key={source.asset}
                amount={amounts[source.asset] ?? ''}
                onChange={(amount) => setAmounts({ ...amounts, [source.asset]: amount })}
                source={source}
              />
            ))}
          </Card>
        </Layout>
      </Screen.ScrollView>
    </KeyboardAwareScreen>
  );
}
