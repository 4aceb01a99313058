/** @jest-environment node */
import { spacingToStyle } from './useSpacingStyle';

it.each([
  [{ spacing: 5 }, { marginTop: 16, marginBottom: 16, marginLeft: 16, marginRight: 16 }],
  // A narrow 0 does not override a wider value.
  [
    { spacing: 1, spacingTop: 0, spacingBottom: 3 },
    { marginTop: 2, marginBottom: 8, marginLeft: 2, marginRight: 2 },
  ],
  [
    { spacingHorizontal: 3, spacingStart: 6 },
    { marginLeft: 20, marginRight: 8 },
  ],
  [{}, {}],
] as const)('turns %j into margins', (props, style) => {
  expect(spacingToStyle(props)).toEqual(style);
});

it('bleeds by points and pads on request', () => {
  expect(spacingToStyle({ spacingVertical: 'bleed' }, 8)).toEqual({
    marginTop: -8,
    marginBottom: -8,
  });
  expect(spacingToStyle({ spacing: 'bleed' }, { horizontal: 4 })).toEqual({
    marginLeft: -4,
    marginRight: -4,
  });
  expect(spacingToStyle({ spacing: 'bleed' })).toEqual({});
  expect(spacingToStyle({ spacingEnd: 2 }, undefined, 'padding')).toEqual({ paddingRight: 4 });
});
