/*
 * Renders the loan hook for several assets against the sandbox and reads its state as text, once
 * for a borrower and once for a customer without a loan.
 */
import { screen } from '@testing-library/react';
import { Text } from 'react-native';
import { renderApp } from '../../../testing/renderApp';
import { runSandbox } from '../../../testing/runSandbox';
import { useConvertedLoanAvailableAmount } from './loanAvailableAmount';

const sandbox = runSandbox();
const customer = 'demo@vorlan.test';

// Keeps the margin call of one test from reaching the next.
beforeEach(() => sandbox.reset());

function Offer({ targetAsset }: { targetAsset: string }) {
  const { isLoansUser, isLoading } = useConvertedLoanAvailableAmount({ targetAsset });
  return (
    <Text>{`${targetAsset}: ${isLoading ? 'waits' : isLoansUser ? 'borrows' : 'has no loan'}`}</Text>
  );
}

const Offers = () => ['USDG', 'BTC', 'NOPE'].map((code) => <Offer key={code} targetAsset={code} />);

test('a borrower has an offer only in assets whose rate is known', async () => {
  await sandbox.situations({ [customer]: ['marginCall'] });
  await renderApp(Offers, { customer });
  await screen.findByText('USDG: borrows');
  await screen.findByText('BTC: borrows');
  // No rate exists for this code, so the hook goes on reporting that it loads and never shows an
  // amount.
  await screen.findByText('NOPE: waits');
});

// The same unknown asset is answered here, because the rate matters only to a borrower.
test('without a loan, no rate is waited for', async () => {
  await renderApp(Offers, { customer });
  await screen.findByText('NOPE: has no loan');
});
