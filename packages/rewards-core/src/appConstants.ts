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

let constants: Partial<RewardsCoreSettings> = {};

export function setAppConstants(settings: RewardsCoreSettings): void {
  constants = settings;
}

/** Called by the app before its first rewards screen. */
export const setRewardsCoreModuleConfig = setAppConstants;

export const IS_UAT_ENV = (): boolean => constants.isUatEnv ?? false;
export const IS_DEV = (): boolean => constants.isDev ?? false;
export const APP_VERSION = (): string | undefined => constants.appVersion;

/** How content requests reach the acceptance-test environment; nothing in production. */
export const getUatAccess = () =>
  IS_UAT_ENV() ? { baseUrl: constants.cmsUatHost, headers: constants.CFHeaders } : undefined;

/** Edited content has a twin for acceptance tests. */
export const datasetName = (name: string): string => (IS_UAT_ENV() ? `${name}_uat` : name);
