/** @jest-environment node */
import { readOrvaxBottomSuggestions, readOrvaxInlineQuickReplies } from './suggestions';

/**
 * The id is also the label and the payload, so the payloads compared below show which chips came
 * through.
 */
const chip = (id: string) => ({ id, label: id, action_payload: id });

// An empty quick_replies list still counts as given, so the suggestions appear nowhere, while null
// lets them move under the answer. An action_payload of 1 isn't text, so actionPayload is used if
// it is there, and otherwise the chip is dropped alone.
test.each([
  [{ quick_replies: [], suggestions: [chip('a')] }, [], []],
  [{ quickReplies: [chip('a')], suggestions: [chip('b'), chip('c')] }, ['a'], ['b', 'c']],
  [{ quick_replies: null, suggestions: [chip('a')] }, ['a'], []],
  [{ quick_replies: 'a', suggestions: [chip('b')] }, [], []],
  [{ suggestions: [{ ...chip('a'), action_payload: 1, actionPayload: 'x' }] }, ['x'], []],
  [
    { suggestions: [{ ...chip('a'), action_payload: 1 }, { ...chip('b'), id: 1 }, [], chip('c')] },
    ['c'],
    [],
  ],
])('%j', (source, inline, bottom) => {
  const payloads = (list: { actionPayload: string }[]) => list.map((entry) => entry.actionPayload);
  expect(payloads(readOrvaxInlineQuickReplies(source))).toEqual(inline);
  expect(payloads(readOrvaxBottomSuggestions(source))).toEqual(bottom);
});
