/*
 * Runs the press handler on a missing, a help and a foreign address, with both ways of opening
 * replaced by mocks.
 */
import { openSupportService, openUrlIfPossible } from '@frontend/linking';
import { getPortableTextLinkOnPress } from './portableText';

jest.mock('@frontend/linking', () => ({
  ...jest.requireActual('@frontend/linking'),
  openSupportService: { openArticle: jest.fn() },
  openUrlIfPossible: jest.fn(),
}));

test('a help article opens as one, and any other address is left to the system', async () => {
  const lookAlike = 'https://support.vorlan.example.evil.example/articles/7';
  for (const url of [
    undefined,
    'https://support.vorlan.example/hc/en/articles/42?a=b',
    lookAlike,
  ]) {
    await getPortableTextLinkOnPress(url)();
  }
  // Whole call lists are compared, so the missing address must add no call, and the article's
  // number goes on without its query.
  expect(jest.mocked(openSupportService.openArticle).mock.calls).toEqual([['42']]);
  expect(jest.mocked(openUrlIfPossible).mock.calls).toEqual([[lookAlike]]);
});
