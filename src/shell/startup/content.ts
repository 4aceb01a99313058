import { VORLAN_URL } from '@frontend/app-core';
import { configureContentSdk, getContentSettings, initCms } from '@frontend/content-sdk';
import { deviceInfo } from '@frontend/device-info';
import { followLink, openAsHelpOr } from '@frontend/linking';
import { getDefaultCountry } from '@frontend/monorepo-intl-legacy';
import { persistentStorage, toSyncStorage } from '@frontend/storage';

const baseUrl = process.env.EXPO_PUBLIC_CONTENT_URL || VORLAN_URL;
const sdkKey = process.env.EXPO_PUBLIC_OPTIMIZELY_SDK_KEY;

// The development backend serves the content and its pictures, and decides for any key.
configureContentSdk({
  baseUrl,
  assetHost: process.env.EXPO_PUBLIC_CONTENT_ASSET_HOST || new URL(baseUrl).host,
  vendorAssetHost:
    process.env.EXPO_PUBLIC_CONTENT_VENDOR_HOST || getContentSettings().vendorAssetHost,
  ...(sdkKey && { optimizelySdkKeys: { production: sdkKey } }),
  openLink: (url) => openAsHelpOr(followLink, url),
});

// By installation: the decisions are fetched once a run, before anybody has signed in.
initCms({
  optimizely: {
    environment: sdkKey ? 'production' : 'development',
    userInfo: {
      experimentationUserId: deviceInfo.deviceIdHash,
      userAttributes: { country: getDefaultCountry(), isMobile: true },
    },
    persistentStorage: toSyncStorage(persistentStorage),
  },
});
