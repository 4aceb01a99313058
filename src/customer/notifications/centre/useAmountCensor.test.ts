/*
 * Checks hideAmounts on whole messages: amounts beside a currency sign or code are masked, while
 * times, dates and the codes themselves stay readable.
 */
import { hideAmounts } from './useAmountCensor';

test.each([
  ['You bought 0.5 LINK for $12.30 at 10:30 AM.', 'You bought •••• LINK for $•••• at 10:30 AM.'],
  ['1,250.50 € and 3 ALDVx arrived at 9 PM.', '•••• € and •••• ALDVx arrived at 9 PM.'],
  ['Maintenance begins on 5 March at 22:15 UTC.', 'Maintenance begins on 5 March at 22:15 UTC.'],
])('while balances are hidden, “%s” reads “%s”', (message, shown) => {
  expect(hideAmounts(message)).toBe(shown);
});
