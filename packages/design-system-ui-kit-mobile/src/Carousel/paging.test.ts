/** @jest-environment node */
import { layOutPages, pagePosition } from './paging';

it.each([
  ['pages that fill the row', undefined, [0, 368, 736]],
  ['wide pages, of which the last stops at the row’s end', 300, [0, 308, 556]],
  ['narrow pages, each with a place of its own', 100, [0, 108, 216]],
])('finds where the row rests for %s', (_, pageWidth, offsets) => {
  // Filling pages are 392 - 2 * 16 = 360 wide, so they lie 368 apart. At width 300 the third would
  // start at 616, but the row ends at 556.
  const row = { count: 3, rowWidth: 392, gap: 8, padding: 16, pageWidth };
  expect(layOutPages(row).snapOffsets).toEqual(offsets);
});

it('finds the page in view, also when the row is pulled beyond its ends', () => {
  // For example, 350 lies halfway from 300 to 400, hence 1.5.
  const positions = [-40, 0, 150, 300, 350, 400, 900].map((offset) =>
    pagePosition(offset, [0, 300, 400]),
  );
  expect(positions).toEqual([0, 0, 0.5, 1, 1.5, 2, 2]);
});
