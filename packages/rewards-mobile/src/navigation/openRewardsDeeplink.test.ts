/*
 * Checks which links are opened, what is returned and what is logged, with the system's answer and
 * the content SDK's opener mocked.
 */
import { configureContentSdk } from '@frontend/content-sdk';
import { addLogSink } from '@frontend/logger';
import { Linking } from 'react-native';
import { openRewardsDeeplink } from './openRewardsDeeplink';

test.each([
  ['vorlan://rewards', true, true, undefined],
  ['vorlan://rewards', false, false, 'Cannot open the rewards deeplink'],
  ['vorlan://broken', true, false, 'Failed to open rewards deeplink'],
  ['vorlanpro://rewards', true, false, 'Cannot open the rewards deeplink'],
  ['https://vorlan.example', true, false, 'Cannot open the rewards deeplink'],
])('%s, with a system that can open it: %s, opens: %s', async (link, canOpen, opens, message) => {
  const openLink = jest.fn(async (url: string) => {
    if (url.endsWith('broken')) throw new Error('No');
  });
  configureContentSdk({ openLink });
  // The system gives one answer whatever the link, so the rows with a foreign scheme can be
  // refused only by the app check.
  jest.spyOn(Linking, 'canOpenURL').mockResolvedValue(canOpen);
  const logged: string[] = [];
  const removeSink = addLogSink((entry) => logged.push(entry.message));
  expect(await openRewardsDeeplink(link)).toBe(opens);
  removeSink();
  expect(logged).toEqual(message ? [message] : []);
  // The broken link does reach the opener, which throws, hence one call although nothing opens.
  expect(openLink).toHaveBeenCalledTimes(opens || link.endsWith('broken') ? 1 : 0);
});
