/*
 * Runs the donut's drag and tap handlers against the real card state, with mocks only for the
 * callbacks that leave them. Points are made from angles with the geometry that also draws the
 * ring, so a touch lands where the arc is. The handlers change the shares at once, but the
 * callbacks arrive later, so each test waits for `settle` before it checks them.
 */
import { renderHook } from '@testing-library/react';
import { getDonutCenter, getPointForAngle } from './donut';
import type { PortfolioBuilderAllocation } from './types';
import { createDonutHandlers } from './usePortfolioBuilderCardGestures';
import { usePortfolioBuilderCardState } from './usePortfolioBuilderCardState';

const ALLOCATIONS: PortfolioBuilderAllocation[] = [
  { id: 'btc', asset: 'BTC', name: 'Bitcoin', percentage: 50 },
  { id: 'eth', asset: 'ETH', name: 'Ether', percentage: 30 },
  { id: 'sol', asset: 'SOL', name: 'Solana', percentage: 20 },
];

/**
 * The state is taken from the first render and kept. That is enough here, since the tests read the
 * live shares through `get()`. Without an id nothing is selected.
 */
function setUp(selectedAllocationId?: string) {
  const { result } = renderHook(() =>
    usePortfolioBuilderCardState({
      allocations: ALLOCATIONS,
      selectedAllocationId,
      assetsExpanded: true,
      totalAmount: 200,
      caption: '3 assets',
    }),
  );
  const callbacks = {
    handleTapSelect: jest.fn(),
    beginGestureSession: jest.fn(),
    finalizeGestureSession: jest.fn(),
  };
  const state = result.current;
  return { state, ...callbacks, ...createDonutHandlers(state, callbacks) };
}

/** Of the second asset, whose arc begins a quarter turn after the top. */
const HANDLE = 0.3 * 360;

const moveTo = (angle: number) => {
  const { x, y } = getPointForAngle(angle);
  return [x, y] as const;
};

/** The tests' scheduler runs on the next turn. */
const settle = () => new Promise((resolve) => setTimeout(resolve, 0));

// The first arc is centred on the top and spans -180 to 0 degrees, so the second runs from 0 to
// 108, where its handle stands.
test('the handle takes its share along, and the next asset makes room', async () => {
  const { state, begin, update, end, tap, ...told } = setUp('eth');
  expect(begin(...moveTo(HANDLE + 90))).toBe(false);
  expect(begin(...moveTo(HANDLE))).toBe(true);
  // The drag goes in steps of one degree, as a finger would. At 3.6 degrees per per cent, 18
  // degrees are 5 per cent: the second share grows from 30 to 35, and the third falls from 20 to
  // 15.
  for (let degrees = 1; degrees <= 18; degrees += 1) update(...moveTo(HANDLE + degrees));
  const shares = state.liveAllocations.get().map(({ percentage }) => percentage);
  expect(shares[0]).toBe(50);
  expect(shares[1]).toBeCloseTo(35, 1);
  expect(shares[2]).toBeCloseTo(15, 1);
  // Both taps hit the first asset, one during the drag and one just after it. Neither may select,
  // as they belong to the same touch.
  tap(...moveTo(-90));
  end();
  tap(...moveTo(-90));
  // Without this wait, the check that no tap was reported would pass even if one were still on its
  // way.
  await settle();
  expect(told.handleTapSelect).not.toHaveBeenCalled();
  expect(told.beginGestureSession).toHaveBeenCalledTimes(1);
  expect(told.finalizeGestureSession).toHaveBeenCalledWith(state.liveAllocations.get());
});

test('what moves nothing changes nothing, and a tap after it selects', async () => {
  const { state, begin, update, end, tap, ...told } = setUp('eth');
  begin(...moveTo(HANDLE));
  update(...moveTo(HANDLE));
  // Two points only 5 beside the centre lie a quarter turn apart. So near to it a tiny move is a
  // large angle, and the shares must not follow.
  update(getDonutCenter() + 5, getDonutCenter());
  update(getDonutCenter(), getDonutCenter() + 5);
  end();
  tap(...moveTo(-90));
  tap(getDonutCenter(), getDonutCenter());
  await settle();
  expect(state.liveAllocations.get()).toEqual(ALLOCATIONS);
  // Comparing all calls also proves that there was just one. `undefined` reports a session that
  // changed nothing.
  expect(told.finalizeGestureSession.mock.calls).toEqual([[undefined]]);
  expect(told.handleTapSelect.mock.calls).toEqual([['btc'], [undefined]]);
});

test('without a selection there is no handle', async () => {
  const { begin, end, ...told } = setUp();
  expect(begin(...moveTo(HANDLE))).toBe(false);
  // An end without an accepted begin must not close a session that was never opened.
  end();
  await settle();
  expect(told.beginGestureSession).not.toHaveBeenCalled();
  expect(told.finalizeGestureSession).not.toHaveBeenCalled();
});
