import type { NativeKeychain } from './nativeKeychain';

export function hybridKeychain(): NativeKeychain {
  throw new Error('Browsers share no device identity between apps');
}
