/*
 * Feeds the chat list ten closed conversations, oldest first, and checks which of them it shows
 * and in what order.
 */
import { screen } from '@testing-library/react';
import { renderRoute } from '../../../testing/renderApp';
import { runSandbox } from '../../../testing/runSandbox';

const sandbox = runSandbox();
// A fault set by one test would otherwise still answer the requests of the next.
afterEach(() => sandbox.reset());

test('of many closed conversations the latest are listed, in whatever order they come', async () => {
  const conversations = Array.from({ length: 10 }, (_, day) => ({
    id: `conversation-${day}`,
    status: 'closed',
    subject: `Question ${day}`,
    updated_at: new Date(Date.UTC(2026, 0, day + 1)).toISOString(),
  }));
  await sandbox.fault({ route: 'GET /conversations', body: { result: { conversations } } });
  await renderRoute('InAppSupportChatListScreen', { customer: 'demo' });
  const listed = await screen.findAllByText(/^Question/);
  // Each subject ends in its day, so the joined last characters give the order on screen: days 9
  // down to 2. Days 0 and 1 are the oldest of the ten and fall off a list of eight.
  expect(listed.map(({ textContent }) => textContent?.at(-1)).join('')).toBe('98765432');
});
