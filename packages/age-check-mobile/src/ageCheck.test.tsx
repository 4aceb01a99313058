import * as device from '@frontend/device-info';
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { renderHook, waitFor } from '@testing-library/react';
import type { ReactNode } from 'react';
import {
  checkUserAgeRestricted,
  getAppleDeclaredAgeRangeStatus,
  getIsConsideredOlderThanAndroid,
  getIsConsideredOlderThaniOS,
  setAgeRangeThresholds,
} from './ageRange';
import { playAgeRangeDeclaration } from './nativeModule';
import { PlayAgeRangeDeclarationUserStatus as Status } from './types';
import { useUserAgeRestricted } from './useUserAgeRestricted';

jest.mock('@frontend/device-info', () => ({ __esModule: true, isEmulator: false }));

const answer = jest.spyOn(playAgeRangeDeclaration, 'getPlayAgeRangeDeclaration');
const supervised = { isEligible: true, userStatus: Status.SUPERVISED };

test.each([
  [undefined, false, 'error'],
  [{ isEligible: false, userStatus: Status.SUPERVISED }, false, 'not_eligible'],
  [{ isEligible: true }, false, 'not_eligible'],
  [
    { isEligible: true, userStatus: Status.VERIFIED, error: 'Not yet implemented.' },
    false,
    'not_eligible',
  ],
  [{ isEligible: true, userStatus: Status.VERIFIED }, false, 'success'],
  [supervised, true, 'success'],
  [{ isEligible: true, userStatus: Status.SUPERVISED_APPROVAL_DENIED }, true, 'success'],
  [{ isEligible: true, userStatus: Status.UNKNOWN }, true, 'success'],
])('the answer %j restricts: %s, %s', async (given, isUserAgeRestricted, status) => {
  answer.mockResolvedValue(given);
  expect(await checkUserAgeRestricted()).toEqual({ isUserAgeRestricted, status });
});

test('an emulator has no store to believe', async () => {
  answer.mockResolvedValue(supervised);
  const emulator = jest.replaceProperty(device, 'isEmulator', true);
  expect(await checkUserAgeRestricted()).toMatchObject({ status: 'not_eligible' });
  emulator.restore();
});

test.each([
  [{ isEligible: false }, 18, true],
  [{ isEligible: true, userStatus: Status.VERIFIED }, 18, true],
  [{ ...supervised, ageLower: 16 }, 18, false],
  [{ ...supervised, ageLower: 16 }, 16, true],
  [{ ...supervised, ageLower: 0 }, 0, false],
  [supervised, 13, false],
  [{ isEligible: true, userStatus: Status.UNKNOWN, ageLower: 18 }, 18, false],
])('%j against %s years: %s', async (status, age, isOlder) => {
  expect(await getIsConsideredOlderThanAndroid(status, age)).toBe(isOlder);
});

test('iOS is asked with the thresholds, and its lower bound decides', async () => {
  const ask = jest.spyOn(playAgeRangeDeclaration, 'requestDeclaredAgeRange');
  ask.mockResolvedValue({ isEligible: true, lowerBound: 16 });
  setAgeRangeThresholds([12, 16, 18]);
  const status = await getAppleDeclaredAgeRangeStatus();
  expect(ask).toHaveBeenCalledWith(12, 16, 18);
  expect(await getIsConsideredOlderThaniOS(status, 16)).toBe(true);
  expect(await getIsConsideredOlderThaniOS(status, 18)).toBe(false);
  expect(await getIsConsideredOlderThaniOS({ isEligible: false }, 18)).toBe(true);
});

test('a check that fails restricts nobody, and a later failure keeps the last answer', async () => {
  const client = new QueryClient({ defaultOptions: { queries: { retry: false } } });
  const wrapper = ({ children }: { children: ReactNode }) => (
    <QueryClientProvider client={client}>{children}</QueryClientProvider>
  );
  const none = { isUserAgeRestricted: false, isPending: false, status: null };
  expect(renderHook(() => useUserAgeRestricted(), { wrapper }).result.current).toMatchObject(none);

  answer.mockRejectedValue(new Error('no store'));
  const { result } = renderHook(() => useUserAgeRestricted({ enabled: true }), { wrapper });
  await waitFor(() => expect(result.current).toMatchObject(none));
  answer.mockResolvedValue(supervised);
  await result.current.checkUserAgeRestricted();
  await waitFor(() => expect(result.current.isUserAgeRestricted).toBe(true));
  answer.mockRejectedValue(new Error('no store'));
  await result.current.checkUserAgeRestricted();
  expect(result.current).toMatchObject({ isUserAgeRestricted: true, status: 'success' });
});
