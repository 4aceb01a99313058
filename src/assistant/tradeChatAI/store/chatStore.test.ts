/*
 * Tests the chat store through its actions, with the request for an answer replaced by streams
 * that the tests write themselves. `openAnswer` queues one stream, `sendMessage` or
 * `resendLastMessage` takes it, and the test then sends events, falls silent or cuts it off. The
 * checks compare three things that can differ: the messages in memory, those that count as
 * complete, and those in storage. The store is a module shared by all tests, so it is emptied
 * before each one.
 */
import { completeTradeChat } from '@frontend/zweb-internal-handlers';
import { waitFor } from '@testing-library/react';
import { chatActions, chatStatus$, fullyStreamedMessagesById$, messagesById$ } from './chatStore';
import { fetchChatCompletions } from './fetchChatCompletions';
import { generateRandomId } from './generateRandomId';
import { type CompletionChunk, MockedStream } from './mockedStream';
import { isUnanswered } from './readMessages';
import { tradeChatStorage } from './storage';

// Only the request is replaced; the rest of the module stays real.
jest.mock('@frontend/zweb-internal-handlers', () => ({
  ...jest.requireActual('@frontend/zweb-internal-handlers'),
  completeTradeChat: jest.fn(),
}));

const complete = jest.mocked(completeTradeChat);
const texts = () => Object.values(messagesById$.peek()).map(({ text }) => text);
const finished = () => Object.values(fullyStreamedMessagesById$.get()).map(({ text }) => text);
/**
 * Reading the stream is asynchronous, so a status is waited for and not checked at once.
 */
const status = (expected: string) => waitFor(() => expect(chatStatus$.peek()).toBe(expected));

/** The next answer, which the test writes event by event. */
function openAnswer() {
  // Set before `openAnswer` returns, because a stream calls `start` while it is being constructed.
  let stream: ReadableStreamDefaultController<{ data: string }> | undefined;
  const cancel = jest.fn();
  const data = new ReadableStream({
    start(controller) {
      stream = controller;
    },
    cancel,
  });
  // Each call queues one answer, and requests take them in that order: two calls before a question
  // prepare the first try and the second.
  complete.mockResolvedValueOnce({ data } as never);
  return {
    send: (...events: (CompletionChunk | string | object)[]) => {
      for (const event of events) {
        // Text goes out as it is, since the end mark must arrive without the quotes that JSON
        // would add.
        stream?.enqueue({ data: typeof event === 'string' ? event : JSON.stringify(event) });
      }
    },
    cut: () => stream?.close(),
    cancel,
  };
}

beforeEach(() => {
  // Ends a request left over from the test before; the reset below drops answers that were queued
  // but not taken.
  chatActions.clearMessages();
  complete.mockReset();
});

test('an answer grows with its pieces, is complete only at its end, and is stored then', async () => {
  const answer = openAnswer();
  chatActions.sendMessage('How is bitcoin?');
  chatActions.sendMessage('And now?');
  // The second question is ignored, because the first one marks the store as busy before
  // `sendMessage` returns.
  expect([chatStatus$.peek(), texts()]).toEqual(['loading', ['How is bitcoin?']]);

  // Neither odd event ends the answer: the first can't be parsed and is skipped, the second counts
  // as a piece with empty text.
  answer.send(...MockedStream.base, '{broken', { choices: 'none' });
  await status('streaming');
  await waitFor(() => expect(texts()[1]).toMatch(/^# Trading Analysis Report\n\n## .*again\.$/s));
  // The answer has all its text by now, but stays out of the complete messages until the end mark.
  expect(finished()).toEqual(['How is bitcoin?']);

  // Of three entries one remains: 7 is no address, and the third repeats the first.
  const sources = [{ url: 'https://messari.io' }, { url: 7 }, { url: 'https://messari.io' }];
  answer.send({ choices: [], sources, related_questions: ['Why?', 'Why?'] }, '[DONE]');
  await status('idle');
  // The stream is still open after the end mark, so the reader has to cancel it.
  expect(answer.cancel).toHaveBeenCalled();
  expect(finished()).toHaveLength(2);
  expect(tradeChatStorage.getChatMessages()).toEqual(messagesById$.peek());
  expect(Object.values(messagesById$.peek())[1]).toMatchObject({
    sources: [{ url: 'https://messari.io' }],
    relatedQuestions: ['Why?'],
  });
});

test('an answer that is cut off can be asked for again, and takes its place', async () => {
  const first = openAnswer();
  chatActions.sendMessage('How is bitcoin?');
  first.send(...MockedStream.base.slice(0, 3));
  await status('streaming');
  first.cut();
  await status('error');
  // Only the question is stored: a broken answer stays in memory but isn't saved.
  expect(Object.keys(tradeChatStorage.getChatMessages())).toHaveLength(1);

  const second = openAnswer();
  chatActions.resendLastMessage();
  // The partial answer goes at once, before the new request has brought anything.
  expect(texts()).toEqual(['How is bitcoin?']);
  second.send({ choices: [{ delta: { content: 'Well.' } }] }, '[DONE]');
  await status('idle');
  expect(texts()).toEqual(['How is bitcoin?', 'Well.']);
});

test('an answer that falls silent is asked for anew, and the second time the customer hears of it', async () => {
  jest.useFakeTimers();
  const wait = (ms: number) => jest.advanceTimersByTimeAsync(ms);
  const first = openAnswer();
  const second = openAnswer();
  chatActions.sendMessage('How is bitcoin?');
  await wait(0);
  first.send(...MockedStream.base.slice(0, 3));
  // Each piece starts the wait anew, so 29 seconds after the last one the answer still counts as
  // arriving; one second more reaches the limit.
  await wait(29_000);
  expect(chatStatus$.peek()).toBe('streaming');
  await wait(1000);
  // The silent answer stays visible while the second try loads, and gives way to its first piece.
  expect([chatStatus$.peek(), texts().length]).toEqual(['loading', 2]);
  // The turns are gathered once for both tries, so the partial answer isn't sent along as context.
  expect(complete.mock.calls[1]?.[0].payload).toEqual(complete.mock.calls[0]?.[0].payload);
  second.send({ choices: [{ delta: { content: 'Well' } }] });
  // A second silence isn't retried: the status becomes "error", and what came of the second answer
  // is kept.
  await wait(30_000);
  expect([chatStatus$.peek(), texts()]).toEqual(['error', ['How is bitcoin?', 'Well']]);
  // Later tests wait on real timers, which would not fire otherwise.
  jest.useRealTimers();
});

test('what arrives after a stop or a new chat changes nothing', async () => {
  const stopped = openAnswer();
  chatActions.sendMessage('How is bitcoin?');
  stopped.send({ choices: [{ delta: { content: 'It is' } }] });
  await status('streaming');
  chatActions.stopAnswer();
  // Stopping makes a partial answer complete, so it is also stored, with its mark.
  expect(finished()).toEqual(['How is bitcoin?', 'It is']);
  expect(Object.values(tradeChatStorage.getChatMessages() ?? {}).at(-1)?.isStopped).toBe(true);

  const left = openAnswer();
  chatActions.sendMessage('And ether?');
  chatActions.clearMessages();
  // The replaced request ignores the abort signal, so these events do reach the readers; the store
  // drops them because their request is no longer the current one.
  stopped.send({ choices: [{ delta: { content: ' up' } }] }, '[DONE]');
  left.send({ choices: [{ delta: { content: 'Ether' } }] }, '[DONE]');
  // Gives both readers time to take the late events, since a check made at once would pass without
  // proving anything.
  await new Promise((resolve) => setTimeout(resolve, 20));
  expect([texts(), chatStatus$.peek(), tradeChatStorage.getChatMessages()]).toEqual([
    [],
    'idle',
    {},
  ]);
});

test('a question that was stopped before its first word waits for no answer any more', () => {
  openAnswer();
  chatActions.sendMessage('How is bitcoin?');
  // The question is stored before its answer is asked for, so an app closed now would find it
  // unanswered at the next start.
  expect(isUnanswered(tradeChatStorage.getChatMessages())).toBe(true);
  // With no answer to mark, the stop marks the question itself, which is the last message.
  chatActions.stopAnswer();
  expect(isUnanswered(tradeChatStorage.getChatMessages())).toBe(false);
});

test('the retired service fails at once, and ids are short texts of letters and digits', async () => {
  await expect(fetchChatCompletions({ _messages: [] })).rejects.toThrow(
    'orvaxChatCompletions has been deprecated. Please implement new chat completion service.',
  );
  // Two parts of at most 13 characters give 26 at most; a part is shorter when its fraction has
  // fewer digits.
  expect(generateRandomId()).toMatch(/^[0-9a-z]{10,26}$/);
});
