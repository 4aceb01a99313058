/*
 * Checks that spacing at the start of a line becomes a right margin in a right-to-left page.
 */
import { renderHook } from '@testing-library/react';
import { useSpacingStyle } from './useSpacingStyle';

afterEach(() => document.documentElement.removeAttribute('dir'));

it('puts the start of a line on the right in a right-to-left page', () => {
  document.documentElement.dir = 'rtl';
  const props = { spacingStart: 3, spacingTop: 2, testID: 'row' } as const;
  const { result, rerender } = renderHook(() => useSpacingStyle(props));
  const first = result.current;
  expect(first).toEqual({
    spacingStyle: { marginRight: 8, marginTop: 4 },
    restProps: { testID: 'row' },
  });
  rerender();
  // `toBe` compares identity: a rerender with the same props must return the same style object.
  expect(result.current.spacingStyle).toBe(first.spacingStyle);
});
