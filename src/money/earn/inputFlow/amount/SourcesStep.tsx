/*
 * Collects amounts of several assets that are converted into the strategy's own. The typed texts
 * live in one record keyed by asset; each row shows and edits its own entry, while the step sums
 * them all up in the display currency. That sum, turned into the strategy's asset at a rough rate,
 * is held against the minimum and the cap. On confirming, the amounts above 0 go into the draft as
 * numbers, and the review opens.
 */
import {
  Actions,
  Button,
  Card,
  FailureMessage,
  KeyboardAwareScreen,
  Layout,
  Screen,
  Text,
  TextInput,
} from '@frontend/design-system-ui-kit-mobile';
import {
  type ConvertingAsset,
  getRoomUnderCap,
  useEarnAssetConversionHelpers,
  useGetSingleAssetInfo,
} from '@frontend/earn-sdk';
import {
  parseDecimal,
  toPlainText,
  useAssetFormatter,
  useLimitFormatters,
} from '@frontend/formatting-core';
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

/**
 * Asset code to the text as typed. An asset without an entry is one that hasn't been filled in.
 */
type Amounts = Readonly<Record<string, string>>;

/** What is left empty is fine. */
function checkSource(
  { availableBalance, minimumAmount = '0' }: ConvertingAsset,
  text: string,
): 'fine' | 'tooMuch' | 'tooLittle' {
  // Empty or unreadable text counts as 0 and so passes as fine; the step refuses a total of 0 on
  // its own.
  const amount = parseDecimal(text) ?? new Decimal(0);
  if (amount.gt(availableBalance)) return 'tooMuch';
  // With a minimum of 5, an amount of 3 is too little while 0 is fine, as the source is then just
  // not used. The balance is checked before this, so an amount above it is reported as too much
  // whatever the minimum.
  return amount.gt(0) && amount.lt(minimumAmount) ? 'tooLittle' : 'fine';
}

/**
 * Reads text the same way as `checkSource`, so the total and the checks can't disagree about what
 * was typed.
 */
const amountOf = (amounts: Amounts, { asset }: ConvertingAsset) =>
  parseDecimal(amounts[asset]) ?? new Decimal(0);

/** In the display currency, at the rate of what is there. */
const getTotal = (sources: readonly ConvertingAsset[], amounts: Amounts): Decimal =>
  sources.reduce((total, source) => {
    // An empty balance has no rate to derive and would mean dividing by 0, which would spoil the
    // whole total.
    if (!source.availableBalance) return total;
    // The typed share of the balance, applied to the balance's worth: 50 out of 200 that are worth
    // 100 is 0.25, which adds 25.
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
  const { formatMinimum } = useLimitFormatters(asset);
  const format = useAssetFormatter(asset, { decimals: 'asset', isOwn: true });
  const { data: info } = useGetSingleAssetInfo({ asset });
  const formatInputAmount = useFormatEarnInputAmount(info);
  // The same check that the step runs over all its sources, so a row in error always goes with a
  // disabled button.
  const check = checkSource(source, amount);
  // All three texts are built on each render, and `check` picks one by its key.
  const notes = {
    fine: t('EARN_INPUT_FLOW.INPUT.AVAILABLE', { amount: format(availableBalance) }),
    tooMuch: t('EARN_INPUT_FLOW.INPUT.TOO_MUCH', { amount: format(availableBalance) }),
    tooLittle: t('EARN_INPUT_FLOW.INPUT.TOO_LITTLE', {
      amount: formatMinimum(source.minimumAmount),
    }),
  };
  return (
    <Layout gap={3} spacingVertical={4}>
      <Layout align="center" gap={3} horizontal>
        <TradeAssetIcon asset={asset} assetClass="currency" size="lg" />
        <Layout flex>
          <Text type="label1">{name}</Text>
          <Text tone={check === 'fine' ? 'neutral' : 'negative'} type="body3">
            {notes[check]}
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
        error={check !== 'fine'}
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
  /**
   * The rows show only sources with a balance, but the total and the checks run over the whole
   * list.
   */
  sources: readonly ConvertingAsset[];
  /** Set while it can't be told what there is. */
  retry?: () => unknown;
  header: ReactNode;
  /** Above the list: where else the money can come from. */
  children: ReactNode;
}

/** Amounts of several assets, which one quote converts into the strategy's own. */
export function SourcesStep({ sources, retry, header, children }: SourcesStepProps) {
  const { t } = useTranslation();
  const navigation = useStackNavigation<'EarnAmountInputFlow'>();
  const { asset, strategy, allocation, draft, setDraft } = useEarnFlow();
  // The draft is read once, on mounting, so that coming back finds the amounts again. It holds
  // them as numbers or text, while the inputs here need plain text. Later changes stay local until
  // they are confirmed.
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
  // Roughly: what the conversion brings is known only with its price.
  const { rate } = useEarnAssetConversionHelpers(asset);
  // The rate is the worth of one unit of the asset in the display currency: a total of 300 at a
  // rate of 1.5 is about 200. Without a rate this is undefined, and neither the minimum nor the
  // cap is checked here.
  const native = rate ? total.div(rate) : undefined;
  // The comparison with true turns a missing rate into "not too little", and a total of 0 isn't
  // reported as an error.
  const isTooLittle = !total.isZero() && native?.lt(strategy.user_min ?? 0) === true;
  // A strategy without a cap yields no room to compare with, so it can't be over.
  const isOverCap = Boolean(native && getRoomUnderCap(strategy, allocation)?.lt(native));
  // One source in error blocks the whole, because all of them go into a single conversion.
  const areSourcesFine = sources.every(
    (source) => checkSource(source, amounts[source.asset] ?? '') === 'fine',
  );
  // The total must be above 0, since empty fields alone would pass the other checks.
  const isFine = total.gt(0) && areSourcesFine && !isTooLittle && !isOverCap;
  const { formatMinimum } = useLimitFormatters(asset);

  // The strategy's own asset is among the sources also when there is none of it.
  const held = sources.filter(({ availableBalance }) => availableBalance > 0);

  function review() {
    // Sources left empty are dropped, so the draft names only assets that are really to be
    // converted.
    const chosen = sources
      .map((source) => [source.asset, amountOf(amounts, source).toNumber()] as const)
      .filter(([, amount]) => amount > 0);
    // The native amount is cleared, because what the conversion brings isn't known yet and an
    // older figure from another source must not pass for it.
    setDraft({ nativeAmount: '', assetsToConvert: Object.fromEntries(chosen) });
    navigation.navigate('EarnReview');
  }
  return (
    <KeyboardAwareScreen
      footer={
        <Actions>
          {(isTooLittle || isOverCap) && (
            <Text accessibilityRole="alert" textAlign="center" tone="negative" type="body2">
              {isOverCap
                ? t('EARN_INPUT_FLOW.ERROR.USER_CAP_OVERFLOW')
                : t('EARN_INPUT_FLOW.INPUT.TOO_LITTLE', {
                    amount: formatMinimum(strategy.user_min),
                  })}
            </Text>
          )}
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
          {retry && <FailureMessage onRetry={() => void retry()} />}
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
