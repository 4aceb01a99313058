import { Platform } from 'react-native';
import { googlePage } from './googlePage';
import type { ProviderPort, ProviderPorts } from './types';

const googleClientId = Platform.select({
  ios: process.env.EXPO_PUBLIC_GOOGLE_IOS_CLIENT_ID,
  android: process.env.EXPO_PUBLIC_GOOGLE_ANDROID_CLIENT_ID,
});
const hasApple = Platform.OS === 'ios' && Boolean(process.env.EXPO_PUBLIC_APPLE_SIGN_IN);

const loadApple = () => import('expo-apple-authentication');

const apple: ProviderPort = {
  prepare: loadApple,
  async requestIdToken(nonce) {
    const { signInAsync, AppleAuthenticationScope } = await loadApple();
    try {
      const requestedScopes = [AppleAuthenticationScope.EMAIL];
      return (await signInAsync({ nonce, requestedScopes })).identityToken;
    } catch (error) {
      if ((error as { code?: string }).code === 'ERR_REQUEST_CANCELED') return undefined;
      throw error;
    }
  },
};

export const libraries: ProviderPorts = {
  apple: hasApple ? apple : undefined,
  google: googleClientId ? googlePage(googleClientId) : undefined,
};
