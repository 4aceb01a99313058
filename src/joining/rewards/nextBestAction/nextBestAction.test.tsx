/*
 * Drives one row through a provider whose readiness and status are set by hand, then renders the
 * whole list in the app for the demo customer. The first test checks when the row reports its
 * status, when its button is there, and what a click and a display send to tracking.
 */
import { trackingPlan } from '@frontend/monorepo-tracking-legacy';
import { fireEvent, render, screen } from '@testing-library/react';
import { renderApp } from '../../../../testing/renderApp';
import { runSandbox } from '../../../../testing/runSandbox';
import { GuardedItem } from './NextBestActionItem';
import { NextBestActionList } from './NextBestActionList';
import { NextBestActionListProvider } from './NextBestActionListProvider';

runSandbox();

const displayed = jest.spyOn(trackingPlan, 'messageComponentDisplayed');
const pressed = jest.spyOn(trackingPlan, 'messageComponentCtaClicked');
const event = {
  context: 'Growth',
  displayedIn: 'spring',
  title: 'vorlanPlus - next best action card',
  type: 'Card',
};

test('a row tells the list what it finds out, shows once the list is ready, and is seen once', () => {
  const updateStatus = jest.fn();
  const onPress = jest.fn();
  const list = (isReady: boolean, status: 'loading' | 'available') => (
    <NextBestActionListProvider {...{ isReady, updateStatus }} incentiveName="spring">
      <GuardedItem
        icon={<svg />}
        knownStatus="available"
        subject="VORLAN_PLUS"
        type="vorlanPlus"
        {...{ onPress, status }}
      />
    </NextBestActionListProvider>
  );
  const { rerender } = render(list(true, 'loading'));
  // The row's own status is 'loading' while knownStatus says 'available', so it has something to
  // report.
  expect(updateStatus.mock.calls).toEqual([['vorlanPlus', 'loading']]);
  rerender(list(false, 'available'));
  expect(screen.queryByRole('button')).toBeNull();
  // The row comes, goes and comes back, yet the tracking below must hold one display.
  for (const isReady of [true, false, true]) rerender(list(isReady, 'available'));
  fireEvent.click(screen.getByRole('button'));
  // The status has since become 'available', which equals knownStatus, so no second report is due.
  expect(updateStatus).toHaveBeenCalledTimes(1);
  expect([displayed.mock.calls, pressed.mock.calls]).toEqual([[[event]], [[event]]]);
  expect(onPress).toHaveBeenCalledTimes(1);
});

test('a customer is shown what suits them', async () => {
  await renderApp(() => <NextBestActionList incentiveName="spring" />, { customer: 'demo' });
  // Waiting once is enough: the rows come together, so the other titles are looked up without a
  // wait.
  await screen.findByText('Buy crypto');
  screen.getByText('Convert crypto');
  screen.getByText('Set a target price');
  screen.getByText('Invite your friends');
});
