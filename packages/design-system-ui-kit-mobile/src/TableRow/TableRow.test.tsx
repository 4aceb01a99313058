/*
 * Checks that the value's cell in `TableRow.Fact` refuses to shrink for an amount, but may shrink
 * for words or a long address.
 */
import { render, screen } from '@testing-library/react';
import { TableRow } from './index';

test.each([
  ['12\u202f345,67\u00a0$US', true],
  ['$12,345.67', true],
  ['in 3 business days', false],
  ['bc1qar0srrr7xfkvy5l643lydnw9re59gtzzwf5mdq', false],
])('"%s" takes its whole width from a long label: %s', (value, isWhole) => {
  render(<TableRow.Fact label="Interest every four hours" value={value} />);
  // Climbs from the label's text to the row, whose second child is the value's cell.
  const [, cell] =
    screen.getByText(/Interest/).parentElement?.parentElement?.parentElement?.children ?? [];
  expect(cell?.textContent).toBe(value);
  expect(getComputedStyle(cell as Element).flexShrink === '0').toBe(isWhole);
});
