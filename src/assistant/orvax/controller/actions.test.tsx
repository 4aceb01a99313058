/*
 * Mounts the executor in the app against the sandbox and calls its tools by name, then looks at
 * the results and at the current route. Chat renders nothing: its effect puts the executor into
 * the variable actions, through which run reaches it. That is why a test has to open the chat
 * before it runs a tool.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react';
import { useEffect } from 'react';
import { profileLoaded, renderApp } from '../../../../testing/renderApp';
import { runSandbox } from '../../../../testing/runSandbox';
import { navigationRef } from '../../../base/navigation/navigationRef';
import { StillLoadingPanel } from '../../../trading/trade/panels/StillLoadingPanel';
import type { OrvaxActionExecutor } from '../tools/actionExecutor';
import { useOrvaxActions } from './useOrvaxActions';

const sandbox = runSandbox();

let actions: OrvaxActionExecutor | undefined;

function Chat() {
  const executor = useOrvaxActions();
  useEffect(() => {
    actions = executor;
  }, [executor]);
  return null;
}

const run = async (name: string, args: object) =>
  actions?.execute(name, { ...args }, { toolCallId: 'a', threadId: 't' });

const ask = (...requestedFields: string[]) =>
  run('request_trade_info', { side: 'buy', asset: 'BTC', requestedFields });

const openChat = () =>
  renderApp(Chat, { customer: 'demo', routes: { StillLoadingPanel, Trade: () => null } });

/** With the customer's balances, by which the app knows whether they may trade. */
async function open() {
  await openChat();
  // No field is asked for, but the tool completes only when it has found a payment method, so the
  // balances are there once this passes.
  expect(await ask()).toMatchObject({ outcome: 'completed' });
}

const order = { pair: 'BTC/USD', side: 'buy', amount: '0.01' };

test('the agent fills in a trade, and places none', async () => {
  await open();
  await expect(run('open_confirm_trade_sheet', order)).resolves.toEqual({ outcome: 'completed' });
  await waitFor(() =>
    expect(navigationRef.current?.getCurrentRoute()).toMatchObject({
      name: 'Trade',
      params: {
        tradeType: 'buy',
        contextualAsset: 'BTC',
        amount: { amount: '0.01', asset: 'BTC' },
      },
    }),
  );
});

test('an order that comes before the list of assets opens its trade as soon as that is there', async () => {
  // This test uses openChat rather than open, because open expects payment methods to be found,
  // and the list of assets is failing here.
  await sandbox.fault({ route: 'GET /trades/ptl/assets/list', status: 503 });
  await openChat();
  await profileLoaded();
  await run('open_confirm_trade_sheet', order);
  const retry = await screen.findByRole('button', { name: 'Try again' });
  await sandbox.endFaults();
  // The button must not be busy any more when it is clicked.
  await waitFor(() => expect(retry.getAttribute('aria-busy')).toBeNull());
  fireEvent.click(retry);
  await waitFor(() => expect(navigationRef.current?.getCurrentRoute()?.name).toBe('Trade'));
});

test('an order that the app can’t read opens nothing', async () => {
  await open();
  // An amount of -1 or "all" and the side "steal" end as invalid arguments. "constructor/" is
  // readable and gives the name "constructor", which no listed asset has, although plain objects
  // inherit a property of that name.
  const broken = [{ amount: '-1' }, { amount: 'all' }, { side: 'steal' }, { pair: 'constructor/' }];
  const results = await Promise.all(
    broken.map((changes) => run('open_confirm_trade_sheet', { ...order, ...changes })),
  );
  expect(results.map((result) => result?.outcome)).toEqual([
    'failed',
    'failed',
    'failed',
    'unavailable',
  ]);
  expect(navigationRef.current?.getCurrentRoute()?.name).toBe('Screen');
});

test('the agent learns how a trade would be paid, and only what it asks', async () => {
  await open();
  const read = async (field: string) => JSON.parse((await ask(field))?.detail ?? '');
  // The comparison is exact, so a reply that also held the limits would fail here.
  expect(await read('paymentMethod')).toEqual({ paymentMethod: { type: 'balance', asset: 'USD' } });
  expect(await read('paymentLimits')).toEqual({
    paymentLimits: { asset: 'USD', maximum: expect.stringMatching(/^\d+/) },
  });
});

test('what can’t be loaded is never told as no way to pay', async () => {
  await sandbox.fault({ route: 'GET /trades/ptl/assets/list', status: 400 });
  await openChat();
  // The same missing method without a loading error would be 'unavailable', which tells the agent
  // that the customer has no way to pay.
  expect(await ask()).toEqual({ outcome: 'failed', detail: 'payment_methods_not_loaded' });
});
