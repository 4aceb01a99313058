import { act, renderHook } from '@testing-library/react';
import { AppState } from 'react-native';
import { createUpdatesManager } from './createUpdatesManager';
import type { OtaUpdateState } from './types';
import { getUpdateType, shouldShowBlockingForceUpdateScreen } from './updateType';
import { useOtaSuggestedUpdates } from './useOtaSuggestedUpdates';
import { type OtaUpdateCheckStrategy, useOtaUpdatesChecker } from './useOtaUpdatesChecker';
import { otaUpdates } from './useOtaUpdatesManager';

const manifest = (id: string, otaUpdateCriticalIndex?: number) => ({
  id,
  extra: { expoClient: { extra: { otaUpdateCriticalIndex } } },
});

const createService = () => ({
  isEnabled: true,
  manifest: manifest('running', 1),
  check: jest.fn(async (): Promise<{ manifest: unknown } | undefined> => undefined),
  download: jest.fn(async () => true),
  restart: jest.fn(async () => {}),
});

function start() {
  const service = createService();
  const manager = createUpdatesManager(service);
  const seen: string[] = [];
  manager.subscribe(() => {
    const { status, type } = manager.getState();
    seen.push(`${status} ${type}`);
  });
  return { service, manager, seen };
}

test.each([
  [0, 0, 'suggested'],
  [0, 1, 'forced'],
  [1, 6, 'forced'],
  [2, 1, 'suggested'],
  [undefined, undefined, 'suggested'],
])('from critical index %s to %s an update is %s', (current, next, type) => {
  const manifests = { currentManifest: manifest('a', current), nextManifest: manifest('b', next) };
  expect(getUpdateType(manifests)).toBe(type);
});

test.each<[OtaUpdateState['status'], boolean]>([
  ['idle', false],
  ['checking', false],
  ['available', true],
  ['downloading', true],
  ['pending', true],
  ['error', true],
  ['restarting', false],
])('a forced update that is %s blocks the app: %s', (status, isBlocking) => {
  expect(shouldShowBlockingForceUpdateScreen({ status, type: 'forced' })).toBe(isBlocking);
  expect(shouldShowBlockingForceUpdateScreen({ status, type: 'suggested' })).toBe(false);
});

test('what is found is downloaded, and stays in hand through later checks', async () => {
  const { service, manager, seen } = start();
  service.check.mockResolvedValue({ manifest: manifest('next', 1) });
  await Promise.all([manager.checkForUpdate(), manager.checkForUpdate()]);
  expect(service.check).toHaveBeenCalledTimes(1);
  expect(seen.splice(0)).toEqual([
    'checking suggested',
    'available suggested',
    'downloading suggested',
    'pending suggested',
  ]);

  await manager.checkForUpdate();
  service.check.mockRejectedValueOnce(new Error('offline'));
  await manager.checkForUpdate();
  expect(seen.splice(0)).toEqual([]);

  service.check.mockResolvedValue({ manifest: manifest('urgent', 2) });
  await manager.checkForUpdate();
  expect(seen.splice(0)).toEqual(['available forced', 'downloading forced', 'pending forced']);

  service.restart.mockRejectedValueOnce(new Error('busy'));
  await manager.installUpdate();
  expect(seen).toEqual(['restarting forced', 'pending forced']);
});

test('a forced update that fails to download can be tried again or put off', async () => {
  const { service, manager, seen } = start();
  service.check.mockResolvedValue({ manifest: manifest('urgent', 2) });
  service.download.mockRejectedValue(new Error('offline'));
  await manager.checkForUpdate();
  expect(seen.splice(0).at(-1)).toBe('error forced');
  await manager.checkForUpdate();
  expect(seen.splice(0)).toEqual(['available forced', 'downloading forced', 'error forced']);
  manager.postpone();
  expect(manager.getState().status).toBe('idle');
  await manager.checkForUpdate();
  expect(seen.splice(0).at(-1)).toBe('error suggested');
});

test('a forced update blocks no more once it was put off while it loads', async () => {
  const { service, manager } = start();
  service.check.mockResolvedValue({ manifest: manifest('urgent', 2) });
  service.download.mockImplementation(async () => {
    manager.postpone();
    return true;
  });
  await manager.check();
  expect(manager.getState()).toEqual({ status: 'pending', type: 'suggested' });
});

test('by hand, a failure reaches whoever asked', async () => {
  const { service, manager } = start();
  service.check.mockRejectedValueOnce(new Error('offline'));
  await expect(manager.check()).rejects.toThrow('offline');
  expect(manager.getState()).toEqual({ status: 'error', type: 'suggested' });
  service.check.mockResolvedValue({ manifest: manifest('next') });
  await manager.check();
  expect(manager.getState().status).toBe('available');
  expect(service.download).not.toHaveBeenCalled();
  service.download.mockRejectedValueOnce(new Error('full'));
  await expect(manager.download()).rejects.toThrow('full');
});

describe('the checker', () => {
  const strategies: OtaUpdateCheckStrategy[] = [
    { type: 'on-mount', enabled: true },
    { type: 'app-state', enabled: true },
    { type: 'polling', enabled: true, interval: 1000 },
    { type: 'polling', enabled: true, interval: 1 },
  ];
  const finish: (() => void)[] = [];
  const check = jest.fn(() => new Promise<void>((resolve) => finish.push(resolve)));
  const cameBack = () => {
    const [, listener] = jest.mocked(AppState.addEventListener).mock.lastCall ?? [];
    act(() => listener?.('active'));
  };

  beforeEach(() => {
    jest.useFakeTimers();
    check.mockClear();
    jest.spyOn(otaUpdates, 'checkForUpdate').mockImplementation(check);
    jest.spyOn(AppState, 'addEventListener').mockReturnValue({ remove: () => {} } as never);
  });
  afterEach(() => {
    jest.useRealTimers();
    jest.restoreAllMocks();
  });

  test('looks on each occasion, but never twice at once', async () => {
    jest.replaceProperty(otaUpdates, 'isEnabled', true);
    const { unmount } = renderHook(() => useOtaUpdatesChecker({ strategies }));
    expect(check).toHaveBeenCalledTimes(1);
    cameBack();
    act(() => jest.advanceTimersByTime(5000));
    expect(check).toHaveBeenCalledTimes(1);
    await act(async () => finish.pop()?.());
    cameBack();
    expect(check).toHaveBeenCalledTimes(2);
    await act(async () => finish.pop()?.());
    act(() => jest.advanceTimersByTime(1000));
    expect(check).toHaveBeenCalledTimes(3);
    unmount();
    expect(jest.getTimerCount()).toBe(0);
  });

  test.each([
    [false, strategies],
    [true, strategies.map((strategy) => ({ ...strategy, enabled: false }))],
  ])('does nothing where updates or their occasions are off', (isEnabled, given) => {
    jest.replaceProperty(otaUpdates, 'isEnabled', isEnabled);
    renderHook(() => useOtaUpdatesChecker({ strategies: given }));
    expect(jest.getTimerCount()).toBe(0);
    expect(check).not.toHaveBeenCalled();
  });
});

test.each<[OtaUpdateState, object]>([
  [
    { status: 'pending', type: 'suggested' },
    { isAvailable: true, isApplyingUpdate: false },
  ],
  [
    { status: 'restarting', type: 'forced' },
    { isAvailable: true, isApplyingUpdate: true },
  ],
  [{ status: 'pending', type: 'forced' }, { isAvailable: false }],
  [{ status: 'error', type: 'suggested' }, { isAvailable: false }],
])('%j offers %j', (state, offer) => {
  jest.spyOn(otaUpdates, 'getState').mockReturnValue(state);
  expect(renderHook(useOtaSuggestedUpdates).result.current).toMatchObject(offer);
  jest.restoreAllMocks();
});
