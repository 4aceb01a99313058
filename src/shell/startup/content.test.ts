/*
 * Checks that the openLink set by the content setup hands an app link to platformLinks$ once, and
 * leaves the page's hash empty.
 */
import { getContentSettings } from '@frontend/content-sdk';
import { platformLinks$ } from '../../base/deeplinks/platformLinks';
import './content';

test('an editor’s link into the app opens there, and leaves the address alone', async () => {
  const followed = jest.fn();
  platformLinks$.subscribe(followed);
  await getContentSettings().openLink('vorlan://account');
  expect(followed.mock.calls).toEqual([['vorlan://account']]);
  expect(window.location.hash).toBe('');
});
