import { useFormattingSettings } from '@frontend/formatting-core';
import { FundingProvider } from '@frontend/funding-mobile';
import { unreachableFlows } from '@frontend/funding-mobile/hooks';
import type { OneFundingDeps } from '@frontend/funding-sdk';
import { useCanGetHigherLimits } from '@frontend/kyc-flows';
import { isAuthenticatedSelector } from '@frontend/monorepo-auth-native-legacy';
import { getFlagValue } from '@frontend/monorepo-feature-flags-legacy';
import { useTranslation } from '@frontend/monorepo-intl-legacy';
import type { ReactNode } from 'react';
import { useSelector } from 'react-redux';
import { fundingComponents } from '../kit/fundingComponents';
import { oneFundingHooks, TradeExit } from './oneFundingHooks';
import { useWalletPay } from './useWalletPay';

const oneFundingDeps: OneFundingDeps = {
  components: fundingComponents,
  hooks: oneFundingHooks,
  config: { isShowCryptoDepositInstructions: true, isShowAutoEarnAssetDisclaimer: true },
};

const appHooks = { useCanGetHigherLimits };
const sdkHooks = { useWalletPay, unreachableFlows };
const ldClients = { getFlagValue };

/** Around a flow, and around any other screen that uses the SDK's hooks. Each has its own state. */
export function InitOneFunding({ children }: { children: ReactNode }) {
  return (
    <FundingProvider
      hooks={appHooks}
      isAuthenticated={useSelector(isAuthenticatedSelector)}
      ldClients={ldClients}
      locale={useTranslation().language}
      localeForNumbersFormat={useFormattingSettings().numberFormat}
      oneFundingDeps={oneFundingDeps}
      platform="CM"
      sdkHooks={sdkHooks}
    >
      <TradeExit.Provider>{children}</TradeExit.Provider>
    </FundingProvider>
  );
}
