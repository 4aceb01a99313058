/*
 * Drives the chat screen against a sandbox backend, from the terms to the drawn messages. Each
 * test renders the screen for a customer who hasn't accepted yet, presses the accept button and
 * expects the composer's text box. The faults differ: an answer to the acceptance that is lost,
 * reads that lag, or a read that fails. The last test also writes messages straight into the
 * store, so no answer has to be streamed.
 */
import { fireEvent, screen, waitFor } from '@testing-library/react';
import { renderApp } from '../../../../testing/renderApp';
import { runSandbox } from '../../../../testing/runSandbox';
import { queryClient } from '../../../base/queryClient';
import { messagesById$ } from '../store/chatStore';
import { TradeChatAIScreen } from './TradeChatAIScreen';

const backend = runSandbox();

// Throws for one chosen text, to stand for markdown that can't be drawn; other texts come back as
// they are, so that they can be found on the screen.
jest.mock('../../../components/chat/StreamingText', () => ({
  StreamingText({ markdown }: { markdown: string }) {
    if (markdown === 'broken') throw new Error('This can’t be drawn');
    return markdown;
  },
}));

beforeEach(() => backend.reset());

test('accepted terms open the chat, though every answer is lost', async () => {
  await backend.fault({ route: 'POST /account/settings/tos', loseAnswer: true });
  await renderApp(TradeChatAIScreen, { customer: 'demo@vorlan.test' });
  fireEvent.click(await screen.findByRole('button', { name: 'Accept and continue' }));
  await screen.findByRole('textbox', { name: 'Ask about the markets' });
});

test('accepted terms aren’t asked for again by a backend whose copies lag', async () => {
  await backend.beUnkind();
  await renderApp(TradeChatAIScreen, { customer: 'demo@vorlan.test' });
  // Counted before the press, so that a higher count proves a new read after the acceptance.
  const before = await backend.calls('GET /account/settings/tos');
  fireEvent.click(await screen.findByRole('button', { name: 'Accept and continue' }));
  await waitFor(async () =>
    expect(await backend.calls('GET /account/settings/tos')).toBeGreaterThan(before),
  );
  // Once no query is running, the lagging answer has had its chance to bring the terms back; the
  // text box must be there at once, without waiting.
  await waitFor(() => expect(queryClient.isFetching()).toBe(0));
  screen.getByRole('textbox', { name: 'Ask about the markets' });
});

test('the chat opens once its terms are accepted, and an answer that can’t be drawn leaves the rest', async () => {
  await renderApp(TradeChatAIScreen, { customer: 'demo@vorlan.test' });
  const accept = await screen.findByRole('button', { name: 'Accept and continue' });
  // Set only after the button has appeared: the first read must succeed, and the one after the
  // acceptance fails.
  await backend.fault({ route: 'GET /account/settings/tos', status: 503 });
  fireEvent.click(accept);
  await screen.findByRole('textbox', { name: 'Ask about the markets' });

  jest.spyOn(console, 'error').mockImplementation();
  messagesById$.set({
    a: { role: 'assistant', text: 'broken' },
    b: { role: 'assistant', text: 'Bitcoin is up' },
    c: { role: 'assistant', text: 'It is', isStopped: true },
  });
  await screen.findByText('Bitcoin is up');
  // Of the three messages only `c` is marked as stopped, so one notice is expected.
  expect(screen.getAllByText(/^You stopped this answer/)).toHaveLength(1);
  screen.getByRole('button', { name: 'New chat' });
});
