/** @jest-environment node */
import { extractPartialRespondToUserText } from './replyText';
import { shouldAppendSyntheticThinking } from './toolStatus';
import type { OrvaxMessagePart } from './types';

// In the second case the key stands inside another string, after a backslash instead of a brace or
// comma, so it isn't taken for the real one. `\U` is no known escape and gives its own letter. In
// the last three the reading stops at the broken escape, so 'More' is lost although it has
// arrived.
test.each([
  ['{"mess', undefined],
  ['{"note":"a \\"message\\": \\"no\\""', undefined],
  ['{"message":"', ''],
  ['{ "tone" : 1 ,\n "message" : "Hel', 'Hel'],
  ['{"message":"A \\"b\\" \\\\ \\/ \\n\\u00e9\\U","x":"y"}', 'A "b" \\ / \né' + 'U'],
  ['{"message":"End\\', 'End'],
  ['{"message":"End\\u00e', 'End'],
  ['{"message":"End\\u00zzMore"}', 'End'],
])('the reply in %s reads %j', (argsText, text) => {
  expect(extractPartialRespondToUserText(argsText)).toBe(text);
});

describe('the thinking row', () => {
  const text = (role: string, words: string) => ({ kind: 'text_message', role, text: words });
  const reasoning = { kind: 'reasoning_message' };

  // Each row's changes are laid over a run that streams and has neither shown nor pending
  // activity. The second row shows that an assistant text of blanks counts as no answer yet, the
  // seventh that an empty conversation gets no row even while a turn is being prepared.
  test.each<[boolean, object[], object]>([
    [true, [text('user', 'Hi')], {}],
    [true, [text('user', 'Hi'), text('assistant', ' ')], {}],
    [true, [reasoning], {}],
    [true, [text('assistant', 'Hello')], { hasPendingLocalTurnActivity: true }],
    [false, [text('assistant', 'Hello')], {}],
    [false, [{ kind: 'tool_call' }], {}],
    [false, [], { hasPendingLocalTurnActivity: true }],
    [false, [text('user', 'Hi')], { runtimeIsStreaming: false }],
    [false, [text('user', 'Hi')], { hasVisibleAssistantTextInCurrentTurn: true }],
    [false, [text('user', 'Hi')], { hasStreamingAssistantPlaceholderInCurrentTurn: true }],
  ])('%s after %j with %j', (expected, messageParts, changes) => {
    expect(
      shouldAppendSyntheticThinking({
        runtimeIsStreaming: true,
        hasVisibleAssistantTextInCurrentTurn: false,
        hasStreamingAssistantPlaceholderInCurrentTurn: false,
        hasPendingLocalTurnActivity: false,
        messageParts: messageParts as unknown as OrvaxMessagePart[],
        ...changes,
      }),
    ).toBe(expected);
  });
});
