export interface RewardsCoreSettings {
  /** The app runs against the acceptance-test environment. */
  isUatEnv: boolean;
  /** The app is a development build. */
  isDev: boolean;
  appVersion: string;
  /** Access headers that content requests carry in the acceptance-test environment. */
  CFHeaders: Readonly<Record<string, string>>;
  /** Host of the content service in the acceptance-test environment. */
  cmsUatHost: string;
}

let settings: Partial<RewardsCoreSettings> = {};

/** Called by the app before its first rewards screen. */
export function setRewardsCoreModuleConfig(changes: RewardsCoreSettings): void {
  settings = changes;
}

export const IS_UAT_ENV = (): boolean => settings.isUatEnv ?? false;
export const IS_DEV = (): boolean => settings.isDev ?? false;
export const APP_VERSION = (): string | undefined => settings.appVersion;

/** How content requests reach the acceptance-test environment; nothing in production. */
export const getUatAccess = () =>
  IS_UAT_ENV() ? { baseUrl: settings.cmsUatHost, headers: settings.CFHeaders } : undefined;
