import { Button } from '@frontend/design-system-ui-kit-mobile';
import { configureStore } from '@reduxjs/toolkit';
import { act, fireEvent, render, screen } from '@testing-library/react';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { createRecommendedBannerHook, RecommendedBannersCarousel } from '../BannerCarousel';
import { DismissibleNotification } from '../DismissibleNotification';
import { NotificationsStack } from '../NotificationsStack';
import { messagingReducer } from './messagingSlice';

const DAY = 86_400_000;

function show(children: ReactNode) {
  const store = configureStore({ reducer: { messaging: messagingReducer } });
  return render(<Provider store={store}>{children}</Provider>).container;
}

const closeFirst = () => fireEvent.click(screen.getAllByLabelText('Close')[0] ?? document.body);

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

it('hides a closed notification everywhere until its time is up, and announces it once', () => {
  const [onMount, onDismiss] = [jest.fn(), jest.fn()];
  const notice = { id: 'fees', text: 'Fees', dismissDurationMs: 30 * DAY };
  const page = show(
    <>
      <DismissibleNotification {...notice} onDismiss={onDismiss} onMount={onMount} />
      <NotificationsStack notifications={[notice]} />
    </>,
  );
  closeFirst();
  act(() => jest.advanceTimersByTime(29 * DAY));
  expect(page.innerHTML).toBe('');
  act(() => jest.advanceTimersByTime(DAY));
  expect(page.textContent).toBe('FeesFees');
  expect([onMount.mock.calls.length, onDismiss.mock.calls.length]).toEqual([1, 1]);
});

it('keeps the other entries of a stack, and a dismissal of -1 for ever', () => {
  const onDismiss = jest.fn();
  const page = show(
    <NotificationsStack
      notifications={[
        undefined,
        { id: 'rules', text: 'Rules', dismissDurationMs: -1, onDismiss },
        { text: 'Outage' },
      ]}
    />,
  );
  closeFirst();
  act(() => jest.advanceTimersByTime(9999 * DAY));
  expect(page.textContent).toBe('Outage');
  expect(onDismiss).toHaveBeenCalledTimes(1);
});

const Banner = ({ onDismiss }: { onDismiss: () => void }) => (
  <Button text="Earn" onPress={onDismiss} />
);
const useSuited = createRecommendedBannerHook({ id: 'a', useIsRecommended: () => true, Banner });
const useUnsuited = createRecommendedBannerHook({ id: 'b', useIsRecommended: () => false, Banner });
const Recommended = () => <RecommendedBannersCarousel banners={[useUnsuited(), useSuited()]} />;

it('leaves no empty page for a banner that does not suit or was closed', () => {
  const page = show(<Recommended />);
  fireEvent.click(screen.getByText('Earn'));
  expect(page.innerHTML).toBe('');
});
