/** @jest-environment node */
import { assignGroupPositions, groupedCorners } from './groups';
import { seriesScale } from './seriesScale';
import { toggleId } from './toggleId';
import { touchTargetStyle } from './touchTarget';

describe('groupedCorners', () => {
  // Lists the radii in the order top start, top end, bottom start, bottom end, or a single one
  // where all corners are alike by borderRadius.
  const corners = (
    vertical?: 'first' | 'last' | 'middle',
    horizontal?: 'first' | 'last' | 'middle',
  ) => Object.values(groupedCorners({ vertical, horizontal, outer: 20, inner: 4 })).join(' ');

  // An axis left out counts as both of its edges, so the first of a column rounds both top
  // corners. In a grid a corner needs both edges: first row and last column round only the top
  // end.
  it.each([
    [undefined, undefined, '20'],
    ['first', undefined, '20 20 4 4'],
    ['last', undefined, '4 4 20 20'],
    ['middle', undefined, '4 4 4 4'],
    ['first', 'last', '4 20 4 4'],
    ['last', 'first', '4 4 20 4'],
    ['first', 'middle', '4 4 4 4'],
    ['middle', 'first', '4 4 4 4'],
    [undefined, 'first', '20 4 20 4'],
  ] as const)('rounds the outer corners of %s, %s', (vertical, horizontal, expected) => {
    expect(corners(vertical, horizontal)).toBe(expected);
  });
});

it('names the places in a group', () => {
  expect(assignGroupPositions(0)).toEqual([]);
  expect(assignGroupPositions(1)).toEqual(['single']);
  expect(assignGroupPositions(3)).toEqual(['first', 'middle', 'last']);
});

it('toggles an id without disturbing the others', () => {
  expect(toggleId(undefined, 'a')).toEqual(['a']);
  expect(toggleId(['a', 'b', 'c'], 'b')).toEqual(['a', 'c']);
  // An id chosen again goes to the end, not back to its old place.
  expect(toggleId(['a', 'c'], 'b')).toEqual(['a', 'c', 'b']);
});

it('scales any series, the empty, single and flat ones too', () => {
  expect(seriesScale([-10, 30, 10]).fraction(10)).toBe(0.5);
  expect(seriesScale([5, 5]).fraction(5)).toBe(0.5);
  expect(seriesScale([])).toMatchObject({ min: 0, max: 0 });
  // So many values, spread as arguments to Math.max, could exceed the engine's limit; this guards
  // the loop.
  expect(seriesScale(Array.from({ length: 300_000 }, (_, index) => index)).max).toBe(299_999);
});

it('widens a small control to 44 points and takes the room back from its margins', () => {
  // The height lacks 16 points, so 8 go into the padding on each side and come off both margins: 8
  // - 8 = 0 above, 0 - 8 = -8 below.
  expect(touchTargetStyle({ marginTop: 8 }, { width: 60, height: 28 })).toEqual({
    marginTop: 0,
    marginBottom: -8,
    paddingVertical: 8,
  });
  // A width left out counts as 44, so nothing is added sideways either.
  expect(touchTargetStyle({ marginTop: 8 }, { height: 56 })).toEqual({ marginTop: 8 });
});
