import * as SecureStore from 'expo-secure-store';

const { createSecretStorage } = jest.requireActual('./secretStorage.ts');

jest.mock('expo-secure-store', () => ({ getItem: jest.fn(() => 'key') }));
jest.mock('expo-crypto', () => ({ randomUUID: () => 'device' }));
jest.mock('react-native-mmkv', () => {
  const texts = new Map([['links', 'old']]);
  return {
    createMMKV: () => ({
      getString: (key: string) => texts.get(key),
      set: (key: string, text: string) => texts.set(key, text),
    }),
  };
});

test('what the keychain refused to show is not written over', async () => {
  const storage = createSecretStorage('test');
  const add = (text: string) => storage.set('links', (storage.getString('links') ?? '') + text);
  jest.mocked(SecureStore.getItem).mockImplementationOnce(() => {
    throw new Error('The device is locked');
  });
  add('+lost');
  await new Promise((resolve) => setTimeout(resolve));
  add('+new');
  expect(storage.getString('links')).toBe('old+new');
});
