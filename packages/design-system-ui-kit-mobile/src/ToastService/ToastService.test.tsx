import { act, fireEvent, render, screen } from '@testing-library/react';
import { NAV_BAR_MIN_HEIGHT } from '../NavBar';
import { OverlayHost } from '../Overlay';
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
  const { top } = getComputedStyle(screen.getByRole('alert'));
  expect(Number.parseFloat(top)).toBeGreaterThanOrEqual(NAV_BAR_MIN_HEIGHT);
  pass(300);
  expect(texts()).toEqual([]);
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
