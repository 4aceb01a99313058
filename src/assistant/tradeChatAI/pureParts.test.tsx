/*
 * Checks parts of the chat that can run without its screen: asset mentions, key positions, source
 * domains, terms, table folding and the timing of loading messages. Plain functions are called
 * directly, while the two hooks run through renderHook, with act around what changes their state.
 */
import { act, renderHook } from '@testing-library/react';
import { View } from 'react-native';
import Animated from 'react-native-reanimated';
import { useLoadingMessages } from './list/useLoadingMessages';
import { useMarkdownTable } from './markdown/useMarkdownTable';
import { findMentions } from './mentions/findMentions';
import { parseIndexFromKey } from './prompts/catalogue';
import { getDomainOnly, getFaviconUrl } from './sources/favicons';
import { selectTradeChatTerms } from './terms/terms';

test.each([
  ['Buy ETH, maybe.', ['ETH']],
  ['ETHW is another coin; bitcoin is no name.', []],
  ['Bitcoin and Near Protocol.', ['BTC', 'N']],
  ['N is a letter, C++ (x is a broken pattern.', []],
])('"%s" mentions %j', (text, codes) => {
  const info = (asset: string, name: string, name_full?: string) => ({ asset, name, name_full });
  // 'N' is a code of one letter, so only its full name can match. '(x' would be a broken pattern
  // if left unescaped; escaped, it still doesn't match here, since the word boundary before '('
  // needs a word character in front and the text has a space.
  const assets = {
    BTC: info('BTC', 'Bitcoin'),
    ETH: info('ETH', 'Ethereum'),
    N: info('N', '', 'Near Protocol'),
    X: info('X', '(x'),
  };
  expect(findMentions(text, assets as never).map(({ asset }) => asset)).toEqual(codes);
});

test.each([
  ['Q_3', 2],
  ['Q_0', 0],
  ['Q_99', 4],
  ['Q', 1],
  ['Q_word_3', 1],
  [undefined, 1],
])('the key %s names position %d', (key, position) => {
  // With fallback 1 and highest 4, 'Q_0' gives -1 and is raised to 0, and 'Q_99' gives 98 and is
  // held at 4. Of 'Q_word_3' only 'word' is read, which is no number, so the fallback applies.
  expect(parseIndexFromKey(key, 1, 4)).toBe(position);
});

test('a source is known by its domain', () => {
  expect(getDomainOnly('https://www.messari.io/assets/btc')).toBe('messari.io');
  expect(getDomainOnly('HTTPS://messari.io/x')).toBe('HTTPS:');
  expect(getFaviconUrl('https://messari.io/a?b=c')).toMatch(
    /\/s2\/favicons\?domain=messari\.io&sz=64$/,
  );
});

test('only the first entry of the chat’s own terms counts', () => {
  const entry = (product: number, agreed: boolean) => ({ product, agreed, version: 2 });
  // The entry of product 1 is passed over, and the first of 4353 decides although a later one is
  // agreed. Without an entry the answer is undefined, which keeps it apart from a refusal.
  const entries = [entry(1, true), entry(4353, false), entry(4353, true)];
  expect(selectTradeChatTerms(entries)).toEqual({ tradeChatTos: entries[1], acceptedTerms: false });
  expect(selectTradeChatTerms([])).toEqual({ tradeChatTos: undefined, acceptedTerms: undefined });
});

test.each([
  [7, false, 7],
  [8, true, 7],
])('of a table with %d rows, %s to expand, %d show', (count, canExpand, shown) => {
  const rows = [...'abcdefgh'].slice(0, count).map((name) => <View key={name} />);
  // The keys and element types are those that useMarkdownTable looks for; the loose text is no
  // element and must be skipped.
  const parts = [<Animated.View key="a-thead" />, <View key="a-tbody">{rows}</View>, 'text'];
  const { result } = renderHook(() => useMarkdownTable(parts));
  expect(result.current).toMatchObject({ canExpand, rowCount: count, tableHeader: parts[0] });
  expect(result.current.visibleRows).toHaveLength(shown);
  act(() => result.current.toggleExpand());
  expect(result.current.visibleRows).toHaveLength(count);
});

test('the loading message changes after 3, 5.5, 7.5 and 9.5 seconds, until the answer comes', () => {
  jest.useFakeTimers();
  const { result, rerender } = renderHook(({ isOn }) => useLoadingMessages(isOn), {
    initialProps: { isOn: true },
  });
  // Comparing with the message before is enough, because a change never picks the current one
  // again.
  const changesAfter = (ms: number) => {
    const before = result.current;
    act(() => jest.advanceTimersByTime(ms));
    return result.current !== before;
  };
  // Each pair stops one millisecond short of a change and then reaches it: 2999 + 1 = 3000, 2499 +
  // 1 = 2500, and so on. 1500 comes twice, as the last delay repeats. So the changes must fall on
  // the odd positions.
  const steps = [2999, 1, 2499, 1, 1999, 1, 1999, 1, 1499, 1, 1499, 1];
  expect(steps.map(changesAfter)).toEqual(steps.map((_, index) => index % 2 === 1));
  // Switching off runs the effect's cleanup, so even a minute later no timer may change the
  // message.
  rerender({ isOn: false });
  expect(changesAfter(60_000)).toBe(false);
  jest.useRealTimers();
});
