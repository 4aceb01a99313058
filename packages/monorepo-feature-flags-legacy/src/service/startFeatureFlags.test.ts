import { moduleManager } from '@frontend/app-core';
import { firstValueFrom } from 'rxjs';
import { awaitLdOnChange, getBooleanFlag, launchDarklyService, startFeatureFlags } from '..';
import type { DeliverFlags } from './flagClient';

let mockDeliver: DeliverFlags;
const mockIdentify = jest.fn(async () => {});
jest.mock('./connectLaunchDarkly', () => ({
  connectLaunchDarkly: async (_key: string, deliver: DeliverFlags) => {
    mockDeliver = deliver;
    return { identify: mockIdentify };
  },
}));

moduleManager.defineModule('flagTest', () => ({
  featureFlags: { isFast: { type: 'boolean', defaultValue: false, alias: 'sc-fast' } },
}));
moduleManager.configure({ app: {} });

test('the flags of the last run stay in the store until the service has delivered', async () => {
  startFeatureFlags({ mobileKey: 'key' });
  expect(await firstValueFrom(launchDarklyService.flags$)).toBeUndefined();
  expect(getBooleanFlag('isFast')).toBe(false);

  const hasChanged = awaitLdOnChange();
  mockDeliver({ 'sc-fast': true });
  expect(await hasChanged).toBe(true);
  expect(await firstValueFrom(launchDarklyService.flags$)).toMatchObject({ isFast: true });
  expect(mockIdentify).toHaveBeenCalledWith(expect.objectContaining({ anonymous: true }));
});

test('waiting for a change ends when none comes', async () => {
  jest.useFakeTimers();
  const hasChanged = awaitLdOnChange();
  jest.runAllTimers();
  expect(await hasChanged).toBe(false);
});
