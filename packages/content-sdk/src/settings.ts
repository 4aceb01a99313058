import { PUBLIC_WEB_HOST } from '@frontend/linking';
import { Linking } from 'react-native';

export interface ContentSettings {
  /** Scheme and host of the content service, without a trailing slash. */
  baseUrl: string;
  /** Host under which content images are served to the app. */
  assetHost: string;
  /** Host under which the content service's vendor names the same images. */
  vendorAssetHost: string;
  /** SDK keys of the experimentation service by environment. */
  optimizelySdkKeys: Readonly<Record<string, string>>;
  /** Opens a link that the link rules have allowed. */
  openLink(url: string): unknown;
}

let settings: ContentSettings = {
  baseUrl: PUBLIC_WEB_HOST,
  assetHost: 'assets.vorlan.example',
  vendorAssetHost: 'cdn.content-vendor.example',
  // The development backend decides for any key.
  optimizelySdkKeys: { development: 'development' },
  openLink: (url) => Linking.openURL(url),
};

/** Called by the app before its first screen; what is left out keeps its value. */
export function configureContentSdk(changes: Partial<ContentSettings>): void {
  settings = { ...settings, ...changes };
}

export const getContentSettings = (): Readonly<ContentSettings> => settings;

/** Read at every request, since the host is known only once the app has configured it. */
export const CONTENT_SDK_BASE_URL = (): string => settings.baseUrl;

/** The dataset endpoint with its path, as the dataset queries of feature packages take it. */
export const CMS_DATA_BASE_URL = (): string => `${settings.baseUrl}/api/cms/data`;

/** The same datasets, prepared by the web host for the consumer app. */
export const FACADE_CMS_BASE_URL = (): string => `${settings.baseUrl}/api/consumer/cms`;

/** The support centre reads its help content from the same host. */
export const CMS_REQ_BASE_URL = CONTENT_SDK_BASE_URL;

/** How long help content stays fresh; editors of the acceptance-test host see changes at once. */
export const STALE_TIME = (): number => (settings.baseUrl.includes('.uat.') ? 0 : 300_000);
