import { nameDepositMethods } from './nameDepositMethods';

test('ways to deposit are called as in the deposit itself', () => {
  const names = [
    'Plaid US (ACH)',
    'ACH (Dart Bank)',
    'Dart Bank (Fedwire)',
    'Wallet Pay',
    'PayPal',
  ];
  expect(nameDepositMethods(names)).toEqual([
    'Linked bank account',
    'ACH',
    'Fedwire',
    'Apple Pay',
    'Google Pay',
    'PayPal',
  ]);
  expect(nameDepositMethods(['Alder Bank (SWIFT)', 'Alder Bank Europe (SWIFT)'])).toEqual([
    'SWIFT',
  ]);
});
