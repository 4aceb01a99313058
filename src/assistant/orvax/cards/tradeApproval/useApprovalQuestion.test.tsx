/*
 * Renders a single trade and a basket side by side and compares both titles, as one string, with
 * the sentence expected for each locale. The locale is set in the store after the first render, so
 * titles that are already mounted have to follow the change.
 */
import { setAppLocale } from '@frontend/app-core';
import { act, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { renderApp } from '../../../../../testing/renderApp';
import { runSandbox } from '../../../../../testing/runSandbox';
import type { ApprovalItem } from './approvalRules';
import { useApprovalQuestion } from './useApprovalQuestion';

runSandbox();

/**
 * Amounts are the same in each quote, so the legs of the basket differ by their assets alone: USD
 * for BTC and EUR for ETH.
 */
const quoteOf = (spent: string, asset: string) => ({
  spend: { amount: '100', asset: spent },
  receive: { amount: '0.0015', asset },
});
const common = { paymentMethodLabel: 'USD Balance', side: 'buy', quoteType: 'buy' };
const single = { ...common, kind: 'trade_approval', quote: quoteOf('USD', 'BTC') };
/** Paid in two currencies, so that it has no one sum. */
const basket = {
  ...common,
  kind: 'multi_trade_approval',
  legs: [
    { asset: 'BTC', quote: quoteOf('USD', 'BTC') },
    { asset: 'ETH', quote: quoteOf('EUR', 'ETH') },
  ],
};
const Question = ({ item }: { item: unknown }) => useApprovalQuestion(item as ApprovalItem).title;
const Questions = () => (
  <Text>
    <Question item={single} /> <Question item={basket} />
  </Text>
);

test.each([
  ['en-US', 'Buy 0.0015 BTC for $100.00? Buy BTC, ETH?'],
  ['de-DE', '0,0015 BTC für 100,00 $ kaufen? BTC, ETH kaufen?'],
  ['es-ES', '¿Comprar 0,0015 BTC por 100,00 US$? ¿Comprar BTC, ETH?'],
  ['fr-FR', 'Acheter 0,0015 BTC pour 100,00 $US ? Acheter BTC, ETH ?'],
])('a trade is asked for in the word order of %s', async (locale, questions) => {
  const { store } = await renderApp(Questions);
  act(() => void store.dispatch(setAppLocale(locale)));
  try {
    await screen.findByText(questions);
  } finally {
    // Runs even when the text was not found, so that a failed case doesn't leave its locale
    // behind.
    act(() => void store.dispatch(setAppLocale('en-US')));
  }
});
