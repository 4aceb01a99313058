/*
 * Checks the More tab from outside: the wording for recurring buys, the links that editors place,
 * and what customers, visitors and people without a session see. The first two tests call a hook
 * and a function directly, while the others render the whole screen through renderApp, with or
 * without a customer. Feature flags, the clock and the lost session are shared state that the
 * tests set before they render.
 */
import { configureContentSdk } from '@frontend/content-sdk';
import { openApp } from '@frontend/linking';
import { setMockedFlags } from '@frontend/monorepo-feature-flags-legacy';
import { fireEvent, renderHook, screen, waitFor } from '@testing-library/react';
import { renderApp } from '../../../testing/renderApp';
import { runSandbox } from '../../../testing/runSandbox';
import { hasLostSession } from '../../base/appLoading/lostSession';
import { getCurrentRoute } from '../../base/navigation/navigationRef';
import { useRecurringBuyInfo } from './cards/useRecurringBuyInfo';
import { handleCmsLink } from './handleCmsLink';
import { MoreScreen } from './MoreScreen';

// Jest lifts this above the imports, so handleCmsLink already gets the fake openApp when it loads.
jest.mock('../../../packages/linking/src/apps', () => ({ openApp: jest.fn() }));

runSandbox();

beforeAll(() => configureContentSdk({ baseUrl: window.location.origin }));

test('a recurring buy is told of by the calendar, not by the hours that are left', () => {
  // Months count from zero, so the clock stands at 22:00 on 9 March. 00:30 on the 10th is only two
  // and a half hours off and still reads tomorrow, and 01:30 on the 14th is little over four days
  // off but reads 5 days.
  jest.useFakeTimers({ now: new Date(2026, 2, 9, 22, 0) });
  // The hook takes seconds, hence the division by 1000.
  const infoOf = (day: number, hour: number, status: 'active' | 'paused' = 'active') =>
    renderHook(() =>
      useRecurringBuyInfo([
        { status, nextOccurrence: new Date(2026, 2, day, hour, 30).getTime() / 1000 },
      ]),
    ).result.current.nextRecurringOrder;
  expect([infoOf(9, 23), infoOf(10, 0), infoOf(14, 1), infoOf(10, 0, 'paused')]).toEqual([
    'Next order today',
    'Next order tomorrow',
    'Next order in 5 days',
    undefined,
  ]);
  expect(renderHook(() => useRecurringBuyInfo([])).result.current.nextRecurringOrder).toMatch(
    /^Buy the same amount/,
  );
  // The later tests wait for the screen, which needs a clock that runs.
  jest.useRealTimers();
});

test('editors’ links open an app, and do nothing where the app knows no such place', async () => {
  const navigation = { navigate: jest.fn() };
  for (const id of ['openTovikApp', 'openBixoApp', 'toString', 'offers']) {
    await handleCmsLink(id, navigation);
  }
  // Four ids give two calls. The name toString is inherited by plain objects, so a careless lookup
  // would find something there.
  expect(jest.mocked(openApp).mock.calls).toEqual([['tovik'], ['vorlan-pay']]);
  expect(navigation.navigate).not.toHaveBeenCalled();
});

test('the tab shows what leads somewhere, and what the customer’s orders are up to', async () => {
  setMockedFlags({ enablePayAppMigration: false });
  await renderApp(MoreScreen, {
    customer: 'demo@vorlan.test',
    routes: { ScheduledOrders: () => 'Your orders' },
  });
  const buys = await screen.findByRole('button', { name: /^Recurring buys/ });
  await waitFor(() => expect(buys.textContent).toMatch(/Next order/));
  // Absence means something only after the wait above, once the cards have come.
  expect(screen.queryByText('Rewards')).toBeNull();
  expect(screen.queryByText('Bixo')).toBeNull();
  fireEvent.click(buys);
  await waitFor(() => expect(getCurrentRoute()).toBe('ScheduledOrders'));
});

test('a heading does not stand over cards that are all for customers', async () => {
  // Visitors see these two.
  setMockedFlags({ futuresTradingEnabled: false, ipos: false });
  await renderApp(MoreScreen);
  await screen.findByRole('heading', { name: 'Learn' });
  expect(screen.queryByRole('heading', { name: 'Do more' })).toBeNull();
});

test('whoever has lost their session reads so where their orders were', async () => {
  // This outlives the render, so it is reset at the end of the test.
  hasLostSession.set(true);
  await renderApp(MoreScreen);
  await screen.findByText('Your session has ended');
  hasLostSession.reset();
});
