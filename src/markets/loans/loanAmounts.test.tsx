/*
 * Renders the loan amount hook for several requests at once and reads each outcome from a line of
 * text. `Offer` prints the request's values and then the result, so one screen can hold them all
 * without mixing them up. Sandbox changes are undone after each test.
 */
import { screen } from '@testing-library/react';
import { Text } from 'react-native';
import { renderApp } from '../../../testing/renderApp';
import { runSandbox } from '../../../testing/runSandbox';
import { useConvertedLoanAvailableAmount } from './loanAmounts';

const sandbox = runSandbox();
const customer = 'demo@vorlan.test';

afterEach(() => sandbox.reset());

type Options = Parameters<typeof useConvertedLoanAvailableAmount>[0];

function Offer(options: Options) {
  const { isLoansUser, isLoading, availableAmount } = useConvertedLoanAvailableAmount(options);
  // Prints whether the amount is positive, not the amount itself, so the tests don't depend on the
  // sandbox's rates. The ending " yet" tells an answer still being loaded from a final refusal.
  const offer = isLoansUser ? `${availableAmount > 0}` : `none${isLoading ? ' yet' : ''}`;
  return <Text>{`${Object.values(options).join()}: ${offer}`}</Text>;
}

const ASKED: Options[] = [
  { targetAsset: 'USDG' },
  { targetAsset: 'BTC' },
  { targetAsset: 'NOPE' },
  { targetAsset: 'USDG', receiveAssetCode: 'ETH', restrictToNonCollateralReceive: true },
  { targetAsset: 'USDG', receiveAssetCode: 'DOGE', restrictToNonCollateralReceive: true },
];
const Offers = () =>
  ASKED.map((options) => <Offer key={Object.values(options).join()} {...options} />);

test('an amount is told only where its rate is known, and none for what secures loans itself', async () => {
  await renderApp(Offers, { customer });
  await screen.findByText('USDG: true');
  await screen.findByText('BTC: true');
  await screen.findByText('USDG,ETH,true: none');
  await screen.findByText('USDG,DOGE,true: true');
  await screen.findByText('NOPE: none yet');
});

// A string given to `findByText` has to match the whole text, so "NOPE: none" is not satisfied by
// "NOPE: none yet". That proves the loading has ended.
test('who may not borrow is offered nothing, and waits for no rate', async () => {
  await sandbox.situations({ [customer]: ['mayNotBorrow'] });
  await renderApp(Offers, { customer });
  await screen.findByText('NOPE: none');
});
