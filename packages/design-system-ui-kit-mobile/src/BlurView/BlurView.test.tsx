/*
 * Renders BlurView into a DOM and reads the computed style of its outermost element, to check how
 * intensity sets the veil's opacity and which styles get clipped.
 */
import { render } from '@testing-library/react';
import { BlurView, type BlurViewProps } from '.';

const styleOf = (props: BlurViewProps) => {
  const view = render(<BlurView {...props} />).container.firstElementChild as HTMLElement;
  return getComputedStyle(view);
};

// The test's browser knows no blur, but the veil over it grows with it.
test.each([
  [undefined, 0.24],
  ['xHigh', 0.58],
  [80, 0.64],
] as const)('the veil of intensity %s has the opacity %d', (intensity, opacity) => {
  // With no intensity, medium applies: 30 × 0.008 = 0.24.
  expect(styleOf({ intensity }).backgroundColor).toContain(`, ${opacity})`);
});

test('a blur is clipped to the round corners of a single style', () => {
  expect(styleOf({ style: { borderRadius: 12 } }).overflowX).toBe('hidden');
  expect(styleOf({ style: [{ borderRadius: 12 }] }).overflowX).not.toBe('hidden');
});
