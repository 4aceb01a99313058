import {
  type FundingSDKConfig,
  FundingSDKProvider,
  type FundingSDKProviderProps,
} from '@frontend/funding-sdk';
import { persistentStorage, toSyncStorage } from '@frontend/storage';
import { useMemo } from 'react';
import { type FundingMobileAppHooks, FundingMobileAppHooksContext } from './appHooks';
import { FundingExperiments } from './FundingExperiments';

export interface FundingProviderProps
  extends Omit<FundingSDKProviderProps, 'sdkConfig' | 'persistentStorage' | 'preload'>,
    Pick<FundingSDKConfig, 'platform' | 'locale' | 'localeForNumbersFormat'> {
  hooks: FundingMobileAppHooks;
  preloadCallback?: FundingSDKProviderProps['preload'];
}

const deviceStorage = toSyncStorage(persistentStorage);

export function FundingProvider({
  platform,
  locale,
  localeForNumbersFormat,
  hooks,
  preloadCallback,
  children,
  ...passedOn
}: FundingProviderProps) {
  const sdkConfig = useMemo(
    () => ({ platform, locale, localeForNumbersFormat }),
    [platform, locale, localeForNumbersFormat],
  );
  return (
    <FundingMobileAppHooksContext value={hooks}>
      <FundingSDKProvider
        {...passedOn}
        persistentStorage={deviceStorage}
        preload={preloadCallback}
        sdkConfig={sdkConfig}
      >
        <FundingExperiments />
        {children}
      </FundingSDKProvider>
    </FundingMobileAppHooksContext>
  );
}
