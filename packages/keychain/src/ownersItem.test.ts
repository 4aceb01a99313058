import * as LocalAuthentication from 'expo-local-authentication';
import * as SecureStore from 'expo-secure-store';

const { getOwnersItem, setOwnersItem } = jest.requireActual('./secureStore.ts');

let mockStored: { value: string; isBound: boolean } | undefined;
let mockPrompt: 'passed' | 'cancelled' = 'passed';

jest.mock('expo-secure-store', () => ({
  canUseBiometricAuthentication: jest.fn(),
  async setItemAsync(_key: string, value: string, options: { requireAuthentication?: boolean }) {
    mockStored = { value, isBound: Boolean(options.requireAuthentication) };
  },
  async getItemAsync() {
    if (mockStored?.isBound && mockPrompt === 'cancelled') {
      throw new Error('Could not Authenticate the user: User canceled the authentication');
    }
    return mockStored?.value ?? null;
  },
}));
jest.mock('expo-local-authentication', () => ({
  SecurityLevel: { NONE: 0 },
  getEnrolledLevelAsync: jest.fn(),
  authenticateAsync: jest.fn(async () => ({
    success: mockPrompt === 'passed',
    error: 'user_cancel',
  })),
}));

const item = { service: 'session' };

test.each([
  ['a face or a finger', true, 3, 0],
  ['only a passcode', false, 1, 1],
  ['no lock', false, 0, 0],
])('on a device with %s', async (_case, hasBiometrics, level, promptsOfOurs) => {
  jest.mocked(SecureStore.canUseBiometricAuthentication).mockReturnValue(hasBiometrics);
  jest.mocked(LocalAuthentication.getEnrolledLevelAsync).mockResolvedValue(level);
  jest.mocked(LocalAuthentication.authenticateAsync).mockClear();
  mockPrompt = 'passed';
  await setOwnersItem(item, 'secret');
  expect(await getOwnersItem(item)).toBe('secret');
  expect(LocalAuthentication.authenticateAsync).toHaveBeenCalledTimes(promptsOfOurs);

  mockPrompt = 'cancelled';
  if (level === 0) expect(await getOwnersItem(item)).toBe('secret');
  else await expect(getOwnersItem(item)).rejects.toThrow('code: 10');
});

test('what was stored without a lock is asked for once the device has a face or a finger', async () => {
  jest.mocked(SecureStore.canUseBiometricAuthentication).mockReturnValue(false);
  await setOwnersItem(item, 'secret');
  jest.mocked(SecureStore.canUseBiometricAuthentication).mockReturnValue(true);
  jest.mocked(LocalAuthentication.getEnrolledLevelAsync).mockResolvedValue(3);
  mockPrompt = 'cancelled';
  await expect(getOwnersItem(item)).rejects.toThrow('code: 10');
});

test('nobody is asked in the background, where Android would never answer', async () => {
  jest.mocked(SecureStore.canUseBiometricAuthentication).mockReturnValue(true);
  mockPrompt = 'passed';
  mockStored = undefined;
  const visibility = jest.spyOn(document, 'visibilityState', 'get').mockReturnValue('hidden');
  const stored = setOwnersItem(item, 'secret');
  const read = stored.then(() => getOwnersItem(item));
  await new Promise((resolve) => setTimeout(resolve));
  expect(mockStored).toBeUndefined();
  visibility.mockRestore();
  document.dispatchEvent(new Event('visibilitychange'));
  expect(await read).toBe('secret');
});
