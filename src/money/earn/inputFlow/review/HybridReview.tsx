/*
 * Reviews a move into or out of a hybrid strategy, which may first buy the asset or convert others
 * into it. The draft decides the path: a `spend` makes it a purchase with its own quote, while
 * `assetsToConvert` may call for a conversion quote. Whichever amount results feeds the title, the
 * rows and `useConfirmHybrid`. A conversion can't be confirmed before its quote arrives, and the
 * frame's button turns into a retry or a refresh when that quote fails or expires.
 */
import { Checkbox, Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import {
  type EarnAllocation,
  EarnMode,
  type EarnStrategy,
  getRoomUnderCap,
  useGetHybridConversions,
} from '@frontend/earn-sdk';
import { useAssetFormatter } from '@frontend/formatting-core';
import { useHasPassed, useLatestCallback } from '@frontend/hooks';
import { useFocusEffect } from '@react-navigation/native';
import { Decimal } from 'decimal.js';
import { useEffect, useEffectEvent, useRef } from 'react';
import { useStackNavigation } from '../../../../base/navigation';
import { ExpiredQuoteButton, usePaymentMethodName } from '../../../../trading/trade';

import { useBuyAndEarnQuote } from '../buyAndEarn/useBuyAndEarnQuote';
import { useEarnFlow } from '../EarnFlowContext';
import { getConvertedAmount, needsConversion } from '../hybrid/conversion';
import { useConfirmHybrid } from '../submission/useConfirmHybrid';
import { useHybridDisclosure } from '../submission/useHybridDisclosure';
import { useTranslation } from '../texts';
import { useAmountTexts } from '../useAmountTexts';
import type { EarnInfoItem } from './EarnInfoTable';
import { ReviewFrame } from './ReviewFrame';
import { useReviewItems } from './useReviewItems';
import { useReviewTitle } from './useReviewTitle';

type Disclosure = ReturnType<typeof useHybridDisclosure>;

/**
 * Holds no state of its own: the same disclosure object goes to `useConfirmHybrid` and its
 * `canProceed` gates the button, so the tick must stay in the hook above.
 */
function HybridDisclosure({ termsAccepted, handleTermsChange }: Disclosure) {
  const { t } = useTranslation();
  return (
    <Layout gap={4}>
      <Text tone="neutral" type="body2">
        {t('EARN_INPUT_FLOW.HYBRID_DISCLOSURE.TEXT')}
      </Text>
      <Checkbox
        label={t('EARN_INPUT_FLOW.HYBRID_DISCLOSURE.ACCEPT')}
        onChange={() => handleTermsChange(!termsAccepted)}
        selected={termsAccepted}
      />
    </Layout>
  );
}

/** The price at which other assets become the strategy's own, for as long as it holds. */
function useConversion() {
  const { asset, draft } = useEarnFlow();
  // With nothing to convert this is a new empty object on every render, so it must not become an
  // effect dependency.
  const sources = draft.assetsToConvert ?? {};
  const isConverting = needsConversion(asset, sources);
  const { getHybridConversions, conversionData, isLoading, hasError } = useGetHybridConversions({
    targetAsset: asset,
  });
  const quote = conversionData?.result;
  // `expires_at` is in seconds and is compared in milliseconds: 1,700,000,000 becomes
  // 1,700,000,000,000. Without a quote there is no moment to pass.
  const hasExpired = useHasPassed(quote?.expires_at && quote.expires_at * 1000);
  // Reads the latest sources without making them a dependency, so the effect below asks when
  // `isConverting` turns true and not on every render.
  const ask = useEffectEvent(() => getHybridConversions(sources));
  useEffect(() => {
    if (isConverting) ask();
  }, [isConverting]);
  // Starts false so that the first focus asks for nothing, the effect above having done so
  // already. Only a focus that follows `take` asks again, and it clears the mark so that later
  // returns keep the quote they have.
  const wasTaken = useRef(false);
  const askAgain = useLatestCallback(() => {
    if (wasTaken.current && isConverting) getHybridConversions(sources);
    wasTaken.current = false;
  });
  useFocusEffect(askAgain);
  // Quote and expiry are withheld when nothing is converted, so a price left in the hook can't
  // reach the amount, the rows or the button.
  return {
    isConverting,
    quote: isConverting ? quote : undefined,
    hasExpired: isConverting && hasExpired,
    isLoading,
    hasError,
    refresh: async () => getHybridConversions(sources),
    /** Whoever comes back from the move needs another price: this one can't be used again. */
    take() {
      wasTaken.current = true;
    },
    nativeAmount: draft.assetsToConvert
      ? getConvertedAmount(asset, sources, isConverting ? quote : undefined)
      : draft.nativeAmount,
  };
}

/** What the conversion brings may be less than the vault takes, or more than it has room for. */
function findProblem(
  amount: string,
  strategy: EarnStrategy,
  allocation: EarnAllocation | undefined,
): 'BELOW_MIN' | 'USER_CAP_OVERFLOW' | undefined {
  // Both limits may be met exactly. With a minimum of 0.5, an amount of 0.4 is `BELOW_MIN` and 0.5
  // passes; with room for 2, an amount of 2 passes and 2.1 is `USER_CAP_OVERFLOW`. A missing
  // minimum counts as 0, and an undefined room sets no cap.
  if (Decimal.sub(amount, strategy.user_min ?? 0).lt(0)) return 'BELOW_MIN';
  return getRoomUnderCap(strategy, allocation)?.lt(amount) ? 'USER_CAP_OVERFLOW' : undefined;
}

function useConversionItems({
  quote,
  isLoading,
}: ReturnType<typeof useConversion>): EarnInfoItem[] {
  const { t } = useTranslation();
  const navigation = useStackNavigation<'EarnAmountInputFlow'>();
  const { asset, draft } = useEarnFlow();
  const label = t('EARN_INPUT_FLOW.REVIEW.INFO.CONVERSION');
  const sources = Object.keys(draft.assetsToConvert ?? {});
  const { formatNative } = useAmountTexts(asset);
  // Taken from the first `receives` entry. The row is left out only when this is undefined, so a
  // fee of zero is still shown.
  const fee = quote?.receives?.[0]?.fee;
  return [
    {
      label,
      value: sources.join(', '),
      isLoading,
      onPress:
        quote &&
        (() =>
          navigation.navigate('EarnInfoSheet', {
            title: label,
            description: t('EARN_INPUT_FLOW.REVIEW.INFO.CONVERSION_DESCRIPTION'),
            conversions: quote.unit_prices?.map(({ denomination_asset, asset, unit_price }) => ({
              asset: denomination_asset,
              denomination_asset: asset,
              unit_price,
            })),
          })),
    },
    ...(fee === undefined
      ? []
      : [{ label: t('EARN_INPUT_FLOW.REVIEW.INFO.FEE'), value: formatNative(fee) }]),
  ];
}

/** What is paid, how, and what comes of it once the fee is taken. */
function usePurchaseItems(
  { quote, selectedPaymentMethod }: ReturnType<typeof useBuyAndEarnQuote>,
  payment: string,
): EarnInfoItem[] {
  const { t } = useTranslation();
  const { asset } = useEarnFlow();
  const { formatNative } = useAmountTexts(asset);
  const methodName = usePaymentMethodName(selectedPaymentMethod);
  const bought = quote.data?.receive.amount;
  const { fee, payment_fee: processing } = quote.data ?? {};
  const formatFee = useAssetFormatter(fee?.asset, { decimals: 'asset' });
  // The quote's fee includes the processing fee, which gets its own row, so it is taken off here:
  // 3.00 with 1.20 for processing leaves 1.80. Before the quote arrives this is 0, but `isLoading`
  // covers the no-fee text with a skeleton.
  const own = Decimal.sub(fee?.amount ?? 0, processing?.amount ?? 0);
  return [
    { label: t('EARN_INPUT_FLOW.REVIEW.INFO.YOU_PAY'), value: payment },
    { label: t('EARN_INPUT_FLOW.REVIEW.INFO.PAY_WITH'), value: methodName ?? '' },
    {
      label: t('EARN_INPUT_FLOW.REVIEW.INFO.FEE'),
      value: own.isZero() ? t('EARN_INPUT_FLOW.REVIEW.INFO.NO_FEE') : formatFee(own),
      isLoading: !bought,
    },
    ...(processing && Number(processing.amount) > 0
      ? [
          {
            label: t('EARN_INPUT_FLOW.REVIEW.INFO.PROCESSING_FEE'),
            value: formatFee(processing.amount),
          },
        ]
      : []),
    {
      label: t('EARN_INPUT_FLOW.REVIEW.INFO.YOU_GET'),
      value: bought ? `≈ ${formatNative(bought)}` : '',
      isLoading: !bought,
    },
  ];
}

export function HybridReview() {
  const { t } = useTranslation();
  const { mode, asset, derivedMode = mode, draft, strategy, allocation } = useEarnFlow();
  const spendAmount = draft.spend?.amount;
  // Tested against undefined, not for truth, so a spend of '0' still counts as a purchase. The '0'
  // passed to the quote below is only a filler while `enabled` is false.
  const isBuyAndEarn = spendAmount !== undefined;
  const conversion = useConversion();
  const { isConverting, quote } = conversion;
  const purchase = useBuyAndEarnQuote({
    asset,
    spendAmount: spendAmount ?? '0',
    enabled: isBuyAndEarn,
  });
  const formatSpend = useAssetFormatter(purchase.spendCurrency);
  // A purchase follows the quote once there is one and shows the draft's amount until then; a
  // conversion gets its amount from `useConversion`.
  const nativeAmount = isBuyAndEarn
    ? (purchase.quote.data?.receive.amount ?? draft.nativeAmount)
    : conversion.nativeAmount;

  const disclosure = useHybridDisclosure(mode === EarnMode.allocate);
  const { confirm, isExecuting } = useConfirmHybrid(
    disclosure,
    isBuyAndEarn
      ? { nativeAmount, spendAmount }
      : {
          nativeAmount,
          quoteId: quote?.quote_id,
          quoteExpiresAt: quote?.expires_at,
          assetsToConvert: draft.assetsToConvert,
        },
  );

  const payment = formatSpend(spendAmount ?? 0);
  // Until a needed quote arrives the amount is only provisional, so the title and rows get
  // undefined in its place and the button stays disabled.
  const lacksQuote = isConverting && !quote;
  const knownAmount = lacksQuote ? undefined : nativeAmount;
  const items = useReviewItems(knownAmount);
  const purchaseItems = usePurchaseItems(purchase, payment);
  const conversionItems = useConversionItems(conversion);
  const title = useReviewTitle({
    nativeAmount: knownAmount,
    isBuyAndEarn,
    isConverting,
    spendAmount: isBuyAndEarn ? payment : undefined,
  });
  // Failure goes before expiry: the refresh button would replace the main one, so it is held back
  // here to let that one offer the retry. It also overrides `isDisabled`, or the retry couldn't be
  // pressed.
  const hasNoPrice = isConverting && conversion.hasError;
  // Checked only against a conversion quote. Purchases and moves without conversion have none
  // here, so they skip this check.
  const problem = quote && findProblem(nativeAmount, strategy, allocation);
  return (
    <ReviewFrame
      action={
        conversion.hasExpired && !hasNoPrice ? (
          <ExpiredQuoteButton isLoading={conversion.isLoading} onRefresh={conversion.refresh} />
        ) : undefined
      }
      error={
        (hasNoPrice && t('EARN.HYBRID.NO_PRICE')) ||
        (problem && t(`EARN_INPUT_FLOW.ERROR.${problem}`)) ||
        undefined
      }
      confirmText={
        hasNoPrice
          ? t('EARN.HYBRID.FAILURE.RETRY')
          : t(`EARN_INPUT_FLOW.ACTIONS.CONFIRM.${isBuyAndEarn ? 'buy' : derivedMode}`)
      }
      isBusy={isExecuting}
      isDisabled={!hasNoPrice && (!disclosure.canProceed || lacksQuote || !!problem)}
      items={[
        ...(isBuyAndEarn ? purchaseItems : []),
        ...(isConverting ? conversionItems : []),
        ...items,
      ]}
      onConfirm={() => {
        // The same button serves as the retry, so it must return here and not confirm a move that
        // has no price.
        if (hasNoPrice) return void conversion.refresh();
        // Marked before confirming, so that the mark is already set if confirming leads to another
        // screen and the customer comes back.
        conversion.take();
        confirm();
      }}
      title={title}
    >
      {disclosure.shouldShowHybridDisclosure && <HybridDisclosure {...disclosure} />}
    </ReviewFrame>
  );
}
