/*
 * Checks that the lookup passes over a campaign without a key, matches a code in another case, and
 * gives back both the stored and upper-case codes.
 */
import { configureContentSdk } from '@frontend/content-sdk';
import { lookupFriendlyCode } from './lookupFriendlyCode';

test('a link’s code is found beside campaigns that lack one', async () => {
  configureContentSdk({ baseUrl: window.location.origin });
  const dataset = [{}, { key: { value: 'Spring' }, value: { value: 'abc123' } }];
  jest.spyOn(globalThis, 'fetch').mockResolvedValue(Response.json({ dataset }));
  expect(await lookupFriendlyCode('spring')).toEqual({
    normalizedCode: 'abc123',
    friendlyCode: 'SPRING',
  });
});
