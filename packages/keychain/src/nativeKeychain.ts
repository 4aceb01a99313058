export interface CookieAnswer {
  data?: string;
}

export interface SignedToken {
  data: string | null;
  error?: string;
}

/** What the native keychain object offers beyond the platform's secure items. */
export interface NativeKeychain {
  getAndroidSharedDeviceId(): Promise<string>;
  signJWTAndroid(payload: string, deviceId: string): Promise<SignedToken>;
  getCookieFromApp(packageName: string, target: string): Promise<CookieAnswer>;
  getCurrentAppCookies(target: string): Promise<CookieAnswer>;
  setCurrentAppCookies(target: string, cookie: string): Promise<void>;
  setCookieInApp(packageName: string, target: string, cookie: string): Promise<void>;
}
