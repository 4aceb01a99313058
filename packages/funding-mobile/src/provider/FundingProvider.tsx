import {
  type FeatureFlagsProxy,
  type FundingSDKConfig,
  FundingSDKProvider,
  type FundingSDKProviderProps,
} from '@frontend/funding-sdk';
import { persistentStorage, toSyncStorage } from '@frontend/storage';
import { useMemo, useState } from 'react';
import { type FundingMobileAppHooks, FundingMobileAppHooksContext } from './appHooks';
import { FundingExperiments } from './FundingExperiments';

export interface FundingProviderProps
  extends Omit<
      FundingSDKProviderProps,
      'sdkConfig' | 'persistentStorage' | 'preload' | 'featureFlagsProxy'
    >,
    Pick<FundingSDKConfig, 'platform' | 'locale' | 'localeForNumbersFormat'> {
  hooks: FundingMobileAppHooks;
  /** Taken once: another one later has no effect. */
  ldClients: FeatureFlagsProxy;
  preloadCallback?: FundingSDKProviderProps['preload'];
}

const deviceStorage = toSyncStorage(persistentStorage);

export function FundingProvider({
  platform,
  locale,
  localeForNumbersFormat,
  hooks,
  ldClients,
  preloadCallback,
  children,
  ...passedOn
}: FundingProviderProps) {
  const [featureFlagsProxy] = useState(ldClients);
  const sdkConfig = useMemo(
    () => ({ platform, locale, localeForNumbersFormat }),
    [platform, locale, localeForNumbersFormat],
  );
  return (
    <FundingMobileAppHooksContext value={hooks}>
      <FundingSDKProvider
        {...passedOn}
        featureFlagsProxy={featureFlagsProxy}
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
