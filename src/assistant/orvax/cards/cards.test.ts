/*
 * Pins down the rules behind the cards by calling their functions with plain values; nothing is
 * rendered. The cases cover when an approval can be completed, which total is shown, what may fund
 * a purchase, how receipts are dated and how answers are labelled.
 */
import { resolveCardAnswer, resolveSelectionLabel } from './questions/selection';
import { formatTradeReceiptDateTime } from './trade/receiptDate';
import {
  deriveMultiTradePrimaryAmount,
  deriveSeparateTotal,
  isCompletionBlocked,
} from './tradeApproval/approvalRules';
import {
  canonicalBuyReceiveAssetCode,
  isCommonBuyFundingAsset,
  isEligibleBuyFundingBalance,
  isLinkedAchEligibleForBuy,
} from './tradeApproval/buyFunding';
import {
  getTradePaymentMethodLabel,
  resolveApprovalPaymentMethodBalance,
} from './tradeApproval/paymentMethods';

test('only an approval that waits for the customer takes a swipe', () => {
  // The one state that takes a swipe. Each case below changes a single field of it, which shows
  // that every one of them blocks alone.
  const open = {
    decision: undefined,
    status: 'running',
    isPendingResolution: true,
    isConfirming: false,
  } as const;
  expect(isCompletionBlocked(open)).toBe(false);
  const closed = [
    { decision: 'approved' },
    { decision: 'rejected' },
    { status: 'failed' },
    { isPendingResolution: false },
    { isConfirming: true },
  ] as const;
  for (const change of closed) expect(isCompletionBlocked({ ...open, ...change })).toBe(true);
});

test('an approval tells what is paid in all', () => {
  // The amounts are strings, as in the quote.
  const usd = (amount: string) => ({ amount, asset: 'USD' });
  const quote = { spend: usd('100'), receive: { amount: '0.001', asset: 'BTC' } };
  const separate = (value: { amount: string; asset: string }) =>
    deriveSeparateTotal({ quote, details: [{ label: 'TOTAL', value }] });
  // "100.00" equals the quote's "100" as a number, so there is no separate total to tell. A higher
  // amount or another currency does give one, even at the same figure.
  expect(separate(usd('100.00'))).toBeUndefined();
  expect(separate(usd('101'))).toEqual(usd('101'));
  expect(separate({ amount: '100', asset: 'EUR' })).toEqual({ amount: '100', asset: 'EUR' });
});

test('a basket tells what it costs or brings in all, and never a part of it', () => {
  const money = (text: string) => {
    const [amount = '', asset = ''] = text.split(' ');
    return { amount, asset };
  };
  // Writes a basket in short form: a leg such as "100 USD for 1 BTC" is split into what is spent
  // and what is received, and the result is joined back into text.
  const sum = (side: 'buy' | 'sell', legs: string[], told: { total?: string; spend?: string }) => {
    const primary = deriveMultiTradePrimaryAmount({
      quoteType: side,
      total: told.total ? money(told.total) : undefined,
      totalSpend: told.spend ? money(told.spend) : undefined,
      legs: legs.map((leg) => {
        const [spend = '', receive = ''] = leg.split(' for ');
        return { asset: '', quote: { spend: money(spend), receive: money(receive) } };
      }),
    });
    return primary && `${primary.amount} ${primary.asset}`;
  };
  const purchase = ['100 USD for 1 BTC', '50 USD for 1 ETH'];
  // Without a told total the legs are added up: 100 + 50 = 150.
  expect(sum('buy', purchase, {})).toBe('150 USD');
  // A told spend of 100 is below the sum of the legs, so it can only be a part and 150 stands. 152
  // is above the sum and wins, and an explicit total of 153 goes before the spend.
  expect(sum('buy', purchase, { spend: '100 USD' })).toBe('150 USD');
  expect(sum('buy', purchase, { spend: '152 USD' })).toBe('152 USD');
  expect(sum('buy', purchase, { spend: '150 USD', total: '153 USD' })).toBe('153 USD');
  const mixed = ['100 USD for 1 BTC', '50 EUR for 1 ETH'];
  // Dollars and euros can't be added, and the told 100 USD would cover just one leg, so no amount
  // is given.
  expect(sum('buy', mixed, { spend: '100 USD' })).toBeUndefined();
  const sale = ['1 BTC for 100 USD', '2 ETH for 50 USD'];
  // A sale is summed by what it brings in. Totals in BTC say what is given away and are passed
  // over, while a total of 149 USD is taken although the legs make 150.
  expect(sum('sell', sale, { spend: '1 BTC' })).toBe('150 USD');
  expect(sum('sell', sale, { spend: '1 BTC', total: '1 BTC' })).toBe('150 USD');
  expect(sum('sell', sale, { total: '149 USD' })).toBe('149 USD');
});

test('money can’t buy itself, nor what it is barred from', () => {
  // Spaces and case don't matter, and XBT is another code for BTC.
  expect([' btc ', 'BTC', 'xbt'].map(canonicalBuyReceiveAssetCode)).toEqual(['BTC', 'BTC', 'BTC']);
  expect(['usd', 'MYR', 'BTC'].map(isCommonBuyFundingAsset)).toEqual([true, true, false]);

  // The bar is written as XBT and still holds for "btc", so both sides have to be normalised
  // before they are compared.
  const dollars = { code: 'USD', disabledAgainst: ['XBT'] };
  const canBuy = (receive?: string) => isEligibleBuyFundingBalance(dollars, receive);
  // With nothing chosen to receive, the balance is eligible; dollars can't buy dollars.
  expect([undefined, 'usd', 'btc', 'ETH'].map(canBuy)).toEqual([true, false, false, true]);

  const infos = { USD: { disabled_against: ['BTC'] } };
  const canPay = (asset: string, receive?: string) =>
    isLinkedAchEligibleForBuy({ asset }, receive, infos);
  // EUR has no entry in the infos, and a missing entry bars nothing.
  expect([canPay('USD'), canPay('USD', 'btc'), canPay('EUR', 'BTC')]).toEqual([true, false, true]);
});

test.each([
  ['USD Balance', 'USD'],
  ['US Dollar Balance', 'USD'],
  ['usd balance ', 'USD'],
  ['Visa 4242', undefined],
])('"%s" is paid from %s', (label, code) => {
  // A label may name the balance by code or by full name, in any case and with a space at the end.
  // A card's label matches neither, so no balance is found.
  const balances = [
    { code: 'EUR', name: 'Euro' },
    { code: 'USD', name: 'US Dollar' },
  ];
  const balance = resolveApprovalPaymentMethodBalance(label, balances, getTradePaymentMethodLabel);
  expect(balance?.code).toBe(code);
});

test.each([
  ['2025-03-01', 'Date', 'Mar 1, 2025'],
  ['2025-03-01T00:00:00.000Z', 'Date', 'Mar 1, 2025'],
  ['2025-03-01T00:00:00+01:00', 'Date & Time', expect.stringContaining('2025')],
  [' soon', 'Date & Time', ' soon'],
])('a receipt of %s', (text, label, display) => {
  // Midnight in UTC counts as a date without a time. Midnight at +01:00 is 23:00 UTC on the day
  // before, so it keeps its time, and only the year is checked. Text that is no date comes back
  // untouched, with its leading space.
  expect(formatTradeReceiptDateTime(text)).toEqual({ label, display });
});

test('a receipt’s date is written as the customer’s language has it', () => {
  // Only the locale differs from the first case above: the same day, with the month in Spanish.
  const { display } = formatTradeReceiptDateTime('2025-03-01', { dateFormat: 'es-ES' });
  expect(display).toBe('1 mar 2025');
});

test('an answer is shown in the words of its option', () => {
  const options = [{ id: 'a', label: 'Bitcoin', actionPayload: 'buy btc', value: 'BTC' }];
  // An answer may arrive as the option's id, its payload or its value, and each leads to the same
  // label. Words that fit no option are shown as they are, and no answer gives no label.
  const labelOf = (answeredOptionId?: string) =>
    resolveSelectionLabel({ options, answeredOptionId, submittedOptionId: undefined });
  expect(['a', 'buy btc', 'BTC', 'else', undefined].map(labelOf)).toEqual([
    'Bitcoin',
    'Bitcoin',
    'Bitcoin',
    'else',
    undefined,
  ]);

  const asked = { id: 'q', question: 'Which?', options, allowCustom: true };
  const answers = { q: 'BTC' };
  const card = { questions: [asked], answers, submittedAnswers: undefined };
  expect(resolveCardAnswer(card)).toEqual({ question: 'Which?', label: 'Bitcoin' });
  // The short form is for a card with exactly one question here; two give undefined, even with an
  // answer at hand.
  expect(resolveCardAnswer({ ...card, questions: [asked, asked] })).toBeUndefined();
});
