/*
 * Checks the height that the nav bar's context offers before anything is measured, and that the
 * bar's two actions call their own handlers.
 */
import { fireEvent, render, renderHook, screen } from '@testing-library/react';
import type { ReactNode } from 'react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { NavBar, NavBarHeightProvider, useNavBarHeightContext } from './index';

/**
 * The top inset is fixed at 24, so the expected heights are plain sums: 42 + 24 = 66, and 42 + 24
 * + 40 = 106 with the estimate.
 */
const withStatusBar = (estimate?: number) => ({
  wrapper: ({ children }: { children: ReactNode }) => (
    <SafeAreaInsetsContext value={{ top: 24, right: 0, bottom: 0, left: 0 }}>
      <NavBarHeightProvider estimatedNavBarChildrenSize={estimate}>{children}</NavBarHeightProvider>
    </SafeAreaInsetsContext>
  ),
});

it.each([
  ['without a provider', undefined, { navBarHeight: 42, topSafeInset: 0 }],
  ['below the status bar', withStatusBar(), { navBarHeight: 66, topSafeInset: 24 }],
  ['with content below its row', withStatusBar(40), { navBarHeight: 106, topSafeInset: 24 }],
])('takes its height at first %s', (_, options, expected) => {
  // A partial match, because the context value also carries its setter.
  expect(renderHook(useNavBarHeightContext, options).result.current).toMatchObject(expected);
});

// Both counts are compared after each press, so a button that fires the wrong handler, or both,
// fails the test.
it('keeps the way back and the way out apart', () => {
  const onBack = jest.fn();
  const onClose = jest.fn();
  render(<NavBar title="Review order" onBack={onBack} onClose={onClose} />);
  expect(screen.getByRole('heading').textContent).toBe('Review order');
  fireEvent.click(screen.getByRole('button', { name: 'Back' }));
  expect([onBack.mock.calls.length, onClose.mock.calls.length]).toEqual([1, 0]);
  fireEvent.click(screen.getByRole('button', { name: 'Close' }));
  expect([onBack.mock.calls.length, onClose.mock.calls.length]).toEqual([1, 1]);
});
