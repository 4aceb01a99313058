/*
 * Checks that a price reads the same in five places: a scheduled order, the confirmation, the
 * conversion rate, the receipt and a price alert. Each case runs the real formatting hooks inside
 * a rendered component, gathers their texts in one object and compares them with the expected
 * text.
 */
import type { MarketAlertTrigger } from '@frontend/zweb-internal-handlers';
import { renderApp } from '../../../testing/renderApp';
import { runSandbox } from '../../../testing/runSandbox';
import { usePriceAlertFormatter } from '../../markets/priceAlerts/list/usePriceAlertFormatter';
import { toTrigger } from '../../markets/priceAlerts/trigger';
import { useReceiptFormatter } from '../../trading/transactions/receipt/formatting';
import { useFormattedScheduledPrice } from './orders/useFormattedScheduledPrice';
import { useConvertRateFormatter } from './review/rows/prices';
import { useTargetPriceText } from './success/useTradeWords';

runSandbox();

// The yen cases show that decimals are kept where the price has them and not added where it has
// none; 0.1 dollars is filled up to two.
test.each([
  ['18.34', 'JPY', '¥18.34'],
  ['10500000', 'JPY', '¥10,500,000'],
  ['0.11557', 'USD', '$0.11557'],
  ['0.1', 'USD', '$0.10'],
])('a price of %s %s reads %s wherever it stands', async (amount, asset, expected) => {
  const coin = { asset: 'DOGE', asset_class: 'currency' as const, amount: '10' };
  const texts: Record<string, string> = {};
  // Hooks run only during a render, so the callback serves as a component that draws nothing.
  await renderApp(() => {
    const input = { asset: 'DOGE', quote: asset, price: amount, predicate: 'ge' } as const;
    const alert = toTrigger(`DOGE/${asset}`, input) as MarketAlertTrigger;
    Object.assign(texts, {
      order: useFormattedScheduledPrice(amount, asset),
      confirmation: useTargetPriceText({
        amounts: { spend: { ...coin, asset }, receive: coin },
        orderType: { type: 'custom', targetPrice: { amount, asset } },
        type: 'buy',
      }),
      rate: useConvertRateFormatter({ spendAsset: asset, receiveAsset: 'DOGE', priceAsset: asset })(
        amount,
      ).replace('1 DOGE = ', ''),
      receipt: useReceiptFormatter({ asset, class: 'currency' }, { decimals: 'price' })(amount),
      alert: usePriceAlertFormatter(alert).priceFormatter(amount),
    });
    return null;
  });
  // The set folds equal texts into one, so a single formatter that differs leaves two entries and
  // fails the case.
  expect([...new Set(Object.values(texts))]).toEqual([expected]);
});
