/*
 * Walks through the rendered app from the preferences to the socket log, then adds a message and
 * clears it.
 */
import { setMockedFlags } from '@frontend/monorepo-feature-flags-legacy';
import { addWebSocketDebugMessage, WebSocketVersion } from '@frontend/monorepo-websocket-legacy';
import { act, fireEvent, screen } from '@testing-library/react';
import { renderRoute } from '../../../../testing/renderApp';
import { runSandbox } from '../../../../testing/runSandbox';
import { store } from '../../store/store';

runSandbox();

test('the log leads from the preferences to the messages, which can be cleared', async () => {
  // Set before rendering, because the route's `when` condition depends on this flag.
  setMockedFlags({ enableWebSocketDebugScreen: true });
  await renderRoute('Preferences', { customer: 'demo' });
  fireEvent.click(await screen.findByText('Socket messages'));
  const message = { channel: 'status', data: ['up'] };
  // Dispatched while the screen is open, to show that the list follows the store. `void` keeps
  // `act` from receiving the dispatch result.
  act(() => void store.dispatch(addWebSocketDebugMessage(WebSocketVersion.V2, true, message)));
  await screen.findByText(JSON.stringify(message));
  fireEvent.click(screen.getByRole('button', { name: 'Clear' }));
  expect(screen.queryByText(JSON.stringify(message))).toBeNull();
});
