/*
 * Checks that the announced percentage and the drawn width agree, also at the edges of the range.
 */
import { render, screen } from '@testing-library/react';
import { ProgressBar } from './ProgressBar';

// The first case works out as (13 - 10) / (20 - 10), which is 30 percent.
it.each([
  ['counts from the minimum', { min: 10, max: 20, value: 13 }, 30],
  ['stops at the end', { max: 5, value: 9 }, 100],
  ['is empty for an empty range', { max: 0, value: 0 }, 0],
  ['is empty without a number', { value: Number.NaN }, 0],
])('a progress bar %s', (_, props, percent) => {
  render(<ProgressBar {...props} />);
  const bar = screen.getByRole('progressbar', { value: { now: percent } });
  expect(bar.querySelector('div')?.style.width).toBe(`${percent}%`);
});
