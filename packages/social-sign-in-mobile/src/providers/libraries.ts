import { Platform } from 'react-native';
import type { ProviderPort, ProviderPorts } from './types';

const webClientId = process.env.EXPO_PUBLIC_GOOGLE_WEB_CLIENT_ID;
const iosClientId = process.env.EXPO_PUBLIC_GOOGLE_IOS_CLIENT_ID;
const hasApple = Platform.OS === 'ios' && Boolean(process.env.EXPO_PUBLIC_APPLE_SIGN_IN);

const apple: ProviderPort = {
  async requestIdToken(nonce) {
    const { signInAsync, AppleAuthenticationScope } = await import('expo-apple-authentication');
    try {
      const requestedScopes = [AppleAuthenticationScope.EMAIL];
      return (await signInAsync({ nonce, requestedScopes })).identityToken;
    } catch (error) {
      if ((error as { code?: string }).code === 'ERR_REQUEST_CANCELED') return undefined;
      throw error;
    }
  },
};

async function loadGoogle() {
  const { GoogleSignin } = await import('@react-native-google-signin/google-signin');
  GoogleSignin.configure({ webClientId, iosClientId });
  return GoogleSignin;
}

const google: ProviderPort = {
  lacksNonce: true,
  prepare: loadGoogle,
  async requestIdToken() {
    const library = await loadGoogle();
    await library.hasPlayServices();
    // It would otherwise answer for whoever used it last, without asking.
    await library.signOut();
    return (await library.signIn()).data?.idToken;
  },
};

export const libraries: ProviderPorts = {
  apple: hasApple ? apple : undefined,
  google: webClientId ? google : undefined,
};
