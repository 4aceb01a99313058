/*
 * Takes the target price of an order and keeps the form's custom schedule in line with it. The
 * text lives in `schedule.priceInput`, which the keypad writes through `useTargetPriceInput`; an
 * effect in the field turns it into a target, using the last market price. The field also shows
 * how far the target is from that price and announces what is typed.
 */
import { sanitizeAmount, useAmount } from '@frontend/amount-input';
import { LineChartUp } from '@frontend/design-system-icons';
import {
  announce,
  Card,
  IconButton,
  Layout,
  Text,
  Touchable,
} from '@frontend/design-system-ui-kit-mobile';
import { limitSignificantDigits, useAssetForFormatting } from '@frontend/formatting-core';
import { useEffect, useEffectEvent } from 'react';
import { useAssetPriceInfo, useFormattedPrice } from '../../../../markets/markets';
import { amountIn } from '../form/orderAmount';
import { asCurrency, pairOf } from '../form/trade';
import type { DefineForm } from '../form/useDefineForm';
import { PRICE_TITLES, toCustomSchedule } from '../onDefineSubmit';
import { useTranslation } from '../texts';
import { useHeroInputFormattedParts } from '../useHeroInputFormattedParts';

export const PRICE_DECIMALS = 10;

/**
 * Refuses the digits that no price is written with: the order would hold them, and its review and
 * confirmation would tell another price.
 */
export function useTargetPriceInput({ trade, schedule, shake }: DefineForm) {
  // An existing target sets the currency whose decimals limit the typing; otherwise the trade's
  // quote does.
  const { priceInput, customSchedule } = schedule;
  const priceAsset = customSchedule?.targetPrice.quoteName ?? pairOf(trade).quote;
  const places = useAssetForFormatting(priceAsset)?.display_decimals;
  return {
    get: priceInput.get,
    // A shorter text is always accepted, so digits can be deleted even from a price that already
    // has too many. Anything else must come through the limit unchanged, or the input stays as it
    // was and shakes.
    set(price: string) {
      const isShorter = price.length < priceInput.get().length;
      if (isShorter || limitSignificantDigits(price, places) === price) priceInput.set(price);
      else shake.runFailAnimation();
    },
  };
}

/** The price that an order waits for. It is typed on the keypad, or picked on the chart. */
export function TargetPriceField({
  form: { trade, schedule, onChartPress },
}: {
  form: DefineForm;
}) {
  const { t } = useTranslation();
  const { priceInput, priceFocused, customSchedule } = schedule;
  // A target can be quoted in the base asset, and then the pair is turned round. With base BTC and
  // quote USD, a target quoted in BTC prices USD.
  const { base, quote } = pairOf(trade);
  const quoteName = customSchedule?.targetPrice.quoteName;
  const [priced, priceAsset] =
    quoteName && quoteName === base?.asset ? [quote, base] : [base, quote];
  const price = useAmount(priceInput);
  const last = useAssetPriceInfo(priceAsset && priced, priceAsset)?.last;

  // Whether the price must rise or fall is settled as it is typed. An edited order keeps its own.
  const takeTyped = useEffectEvent(() => {
    // A target in another currency than the one now shown is either rewritten in the new one or,
    // if `amountIn` gives nothing, dropped along with the text. In the same currency an unchanged
    // amount stops here: an edited target of 50000 keeps its condition even if the market has
    // since crossed it. Empty text and a missing target both count as 0.
    const typed = sanitizeAmount(price);
    if (quoteName && quoteName !== priceAsset?.asset) {
      const isKept = amountIn(priceAsset, { ...asCurrency(quoteName), amount: typed });
      if (!isKept) return schedule.waitForPrice();
    } else if (Number(typed) === (customSchedule?.targetPrice.amount ?? 0)) return;
    // Without a text, an asset or a last price there is no target, but the type stays `custom`.
    schedule.setCustomSchedule(
      typed && priceAsset && last ? toCustomSchedule(typed, priceAsset.asset, last) : undefined,
    );
  });
  // Only the arrival or loss of a price counts, not each new value. A price typed before the
  // market price loads thus gets its target later, while market moves don't settle the direction
  // anew.
  const isPriced = last !== undefined;
  // biome-ignore lint/correctness/useExhaustiveDependencies: these are the occasions to read the price again
  useEffect(takeTyped, [price, priceAsset?.asset, isPriced]);

  const { value, currency, currencyIsPrimary } = useHeroInputFormattedParts({
    amount: price,
    asset: priceAsset,
  });
  const placeholder = useFormattedPrice({ assetName: priceAsset, price: last })?.formattedPrice;
  // Empty or zero input becomes `undefined`, so no distance is worked out for it.
  const distance = useFormattedPrice({
    assetName: priceAsset,
    price: Number(price) || undefined,
    comparablePrice: last,
  });
  const typed = currencyIsPrimary ? `${currency}${value}` : `${value} ${currency ?? ''}`;
  // Stays empty while the field is out of focus, so a price set elsewhere isn't announced.
  const heard = priceFocused && price ? typed : '';
  useEffect(() => {
    if (heard) announce(heard);
  }, [heard]);

  return (
    <Card paddingSize="none" selected={priceFocused} spacingHorizontal={5}>
      <Layout align="center" gap={4} horizontal spacingHorizontal={5}>
        <Layout flex>
          <Touchable onPress={() => schedule.setPriceFocused(true)} testID="TargetPrice">
            <Layout spacingVertical={3}>
              <Text numberOfLines={1} tone="neutral" type="body3">
                {t(PRICE_TITLES[trade.tradeType], { asset: priced?.asset ?? '' })}
              </Text>
              <Text numberOfLines={1} tone={price ? 'primary' : 'dimmed'} type="label1">
                {price ? typed : (placeholder ?? typed)}
              </Text>
            </Layout>
          </Touchable>
        </Layout>
        {distance?.percentChangeValue && (
          <Text tone={distance.percentChangeValue > 0 ? 'positive' : 'negative'} type="label2">
            {distance.percentChange}
          </Text>
        )}
        <IconButton
          accessibilityLabel={t('PTL.CUSTOM.INPUTS.OPEN_CHART')}
          icon={LineChartUp}
          onPress={onChartPress}
        />
      </Layout>
    </Card>
  );
}
