import { moduleManager } from '@frontend/app-core';
import { persistentStorage } from '@frontend/storage';
import { firstValueFrom } from 'rxjs';
import {
  awaitLdOnChange,
  flags$,
  getBooleanFlag,
  launchDarklyService,
  startFeatureFlags,
} from '..';
import { defineFlags } from '../define';
import type { DeliverFlags } from './flagClient';
import { mainClient } from './flagClients';

let mockDeliver: DeliverFlags;
jest.mock('./connectLaunchDarkly', () => ({
  connectLaunchDarkly: async (_key: string, deliver: DeliverFlags) => {
    mockDeliver = deliver;
    return { identify: async () => {} };
  },
}));

moduleManager.defineModule('flagTest', () => ({
  featureFlags: defineFlags({ isFast: { defaultValue: false, alias: 'sc-fast' } }),
}));
moduleManager.configure({ app: {} });

test('what the service delivered is there from the first moment of the next run', async () => {
  startFeatureFlags({ mobileKey: 'key' });
  expect(getBooleanFlag('isFast')).toBe(false);

  const hasChanged = awaitLdOnChange();
  mockDeliver({ 'sc-fast': true });
  expect(await hasChanged).toBe(true);

  flags$.set({});
  startFeatureFlags({ mobileKey: 'key' });
  expect(getBooleanFlag('isFast')).toBe(true);
  expect(await firstValueFrom(launchDarklyService.flags$)).toMatchObject({ isFast: true });
});

test('a stored flag of the wrong type has its default', () => {
  persistentStorage.set(`feature-flags.${mainClient.source}`, '{"sc-fast":"false","other":1}');
  startFeatureFlags({ mobileKey: 'key' });
  expect(getBooleanFlag('isFast')).toBe(false);
  expect(flags$.peek().other?.value).toBe(1);
});

test('waiting for a change ends when none comes', async () => {
  jest.useFakeTimers();
  const hasChanged = awaitLdOnChange();
  jest.runAllTimers();
  expect(await hasChanged).toBe(false);
});
