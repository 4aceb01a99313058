import { type HybridObject, NitroModules } from 'react-native-nitro-modules';
import type { NativeKeychain } from './nativeKeychain';

type HybridVorlanKeychain = NativeKeychain & HybridObject<{ ios: 'swift'; android: 'kotlin' }>;

/** Made on first use: a build without the native object runs, and only these calls fail. */
export const hybridKeychain = (): NativeKeychain =>
  NitroModules.createHybridObject<HybridVorlanKeychain>('VorlanKeychain');
