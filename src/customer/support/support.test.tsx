/*
 * Runs support screens against the sandbox and replaces single replies to reach cases that its
 * usual data wouldn't show: many closed chats, help content without articles for a subject, a
 * failed refresh and an account without an e-mail address. Each test sets its fault before the
 * step that sends the request, and the reset afterwards keeps it from the next test.
 */
import { configureContentSdk } from '@frontend/content-sdk';
import { screen } from '@testing-library/react';
import { renderApp, renderRoute } from '../../../testing/renderApp';
import { runSandbox } from '../../../testing/runSandbox';
import { queryClient } from '../../base/queryClient';
import { CallScreen } from './call/CallScreen';

const sandbox = runSandbox();
// Points the content library at the test page's own origin, once and before the first screen asks
// for content.
beforeAll(() => configureContentSdk({ baseUrl: window.location.origin }));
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
  // Ten came in, oldest first, and eight are shown, newest first: days 9 to 2, without 0 and 1.
  expect(listed.map(({ textContent }) => textContent?.at(-1)).join('')).toBe('98765432');
});

test('the help centre leads to no subject without an article', async () => {
  // Both lists have the same route: each entry is read as a subject and as an article.
  const dataset = [
    { slug: 'cards', title: 'Cards' },
    { slug: 'lost-card', title: 'I lost my card', topic: 'cards' },
  ];
  await sandbox.fault({ route: 'GET /api/cms/data', body: { dataset } });
  await renderRoute('InAppSupportPortalScreen');
  // Waiting for this text first gives the two checks below their meaning: before the content has
  // arrived, they would pass on an empty screen.
  await screen.findByText('Cards');
  expect(screen.queryByText('I lost my card')).toBeNull();
  expect(screen.queryByText('Asked most')).toBeNull();
});

test('an article stays while it is read, though it can’t be loaded anew', async () => {
  await renderRoute('InAppSupportCenterArticle', {
    params: { articleId: 'why-is-my-account-restricted' },
  });
  // The article has to be loaded and cached before the fault is set, or there would be nothing to
  // keep.
  await screen.findByText(/points to a scam/);
  await sandbox.fault({ route: 'GET /api/cms/data', status: 500, body: {} });
  const queryKey = ['support-content'];
  // By default this resolves even if the request fails, so the test goes on to look at the cache.
  await queryClient.refetchQueries({ queryKey });
  // The array must match in length too, so exactly one query lies under this key, and its data is
  // still the successful reply from before the 500.
  expect(queryClient.getQueriesData({ queryKey })).toMatchObject([[{}, { success: true }]]);
});

test('an account without an e-mail address doesn’t wait for the phone line for ever', async () => {
  const permissions = { query: async () => ({ state: 'prompt' }) };
  // jsdom has no `navigator.permissions`, so one is defined that answers “prompt”, neither granted
  // nor denied. `configurable` lets it be defined again later.
  Object.defineProperty(navigator, 'permissions', { value: permissions, configurable: true });
  // Has no e-mail field, which is the case under test.
  const result = { account_id: 'AA11', analytics_cookie: 'hash' };
  await sandbox.fault({ route: 'GET /account/settings', body: { result, errors: [] } });
  await renderApp(CallScreen, { customer: 'demo' });
  // `findByRole` gives up after its timeout, so a screen that went on waiting for the phone line
  // would fail here.
  await screen.findByRole('button', { name: 'Write to us' });
});
