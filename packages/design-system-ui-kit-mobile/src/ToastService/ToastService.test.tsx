import { act, fireEvent, render, screen } from '@testing-library/react';
import type { LayoutChangeEvent } from 'react-native';
import { OverlayHost } from '../Overlay';
import { useTakesBottom } from '../Screen';
import { Text } from '../Text';
import { ToastService } from './index';

beforeEach(() => {
  jest.useFakeTimers();
  render(<OverlayHost />);
});
afterEach(() => {
  act(() => {
    jest.runAllTimers();
  });
  jest.useRealTimers();
});

const pass = (milliseconds: number) =>
  act(() => {
    jest.advanceTimersByTime(milliseconds);
  });
const texts = () => screen.queryAllByRole('alert').map(({ textContent }) => textContent);

it('shows a message for three seconds, and the newest alone', () => {
  act(() => ToastService.show({ tone: 'positive', text: 'Copied' }));
  pass(2000);
  act(() => ToastService.show({ tone: 'info', title: 'Offline' }));
  pass(2900);
  expect(texts()).toEqual(['Offline']);
  pass(300);
  expect(texts()).toEqual([]);
});

/** Reports its height when pressed, since nothing is laid out here. */
function Footer() {
  const onLayout = useTakesBottom();
  const layout = { x: 0, y: 0, width: 390, height: 88 };
  const report = () => onLayout({ nativeEvent: { layout } } as LayoutChangeEvent);
  return <Text onPress={report}>Footer</Text>;
}

it('stands above what the lower edge of the screen holds, and goes down with it', () => {
  const bottom = () => Number.parseFloat(getComputedStyle(screen.getByRole('alert')).bottom);
  const { unmount } = render(<Footer />);
  fireEvent.click(screen.getByText('Footer'));
  act(() => ToastService.show({ tone: 'positive', text: 'Copied' }));
  expect(bottom()).toBeGreaterThan(88);
  unmount();
  expect(bottom()).toBeLessThan(88);
});

it('leaves a toast that can be closed for ten seconds, unless it is', () => {
  const onClose = jest.fn();
  act(() => ToastService.show({ tone: 'negative', text: 'Not sent', onClose }));
  pass(9000);
  expect(texts()).toEqual(['Not sent']);
  fireEvent.click(screen.getByRole('button', { name: 'Close' }));
  pass(200);
  expect([texts(), onClose.mock.calls.length]).toEqual([[], 1]);
});
