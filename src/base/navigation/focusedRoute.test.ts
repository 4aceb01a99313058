/** @jest-environment node */
import { getActiveViewFromNavigationState, getCurrentNavigationRoute } from './focusedRoute';

/**
 * The outer index passes over `Below`; the parameter is the index of the navigator inside
 * `Second`.
 */
const nested = (innermostIndex?: number) => ({
  index: 1,
  routes: [
    { name: 'Below' },
    {
      name: 'First',
      state: {
        index: 0,
        routes: [{ name: 'Second', state: { index: innermostIndex, routes: [{ name: 'Third' }] } }],
      },
    },
  ],
});

// Undefined stops the active view at `Second`, while the current route goes on and finds nothing;
// 5 is followed by both and misses.
test.each([
  [0, 'Third', 'Third'],
  [undefined, 'Second', undefined],
  [5, undefined, undefined],
])('with the innermost index %s', (index, activeView, currentRoute) => {
  expect(getActiveViewFromNavigationState(nested(index))?.name).toBe(activeView);
  expect(getCurrentNavigationRoute(nested(index))?.name).toBe(currentRoute);
});
