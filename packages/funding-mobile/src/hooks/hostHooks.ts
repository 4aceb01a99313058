import { VORLAN_3DS_CHALLENGE_COMPLETE_URL } from '@frontend/app-core';
import {
  type AssetClass,
  type AssetIconVariant,
  getAssetIconIcon,
  shareText,
} from '@frontend/design-system-ui-kit-mobile';
import { type RiskFlow, useTelemetrics } from '@frontend/fraud-sdk-shared';

export { ERROR_THIRD_PARTY_FLOW_CLOSED_BY_USER } from '@frontend/funding-sdk/constants';

export const ERROR_PAYPAL_POPUP_OPEN_FAILED = 'PAYPAL_POPUP_OPEN_FAILED';
export const FOREX_ASSET_CLASS = 'currency';

const assetIconUtils = {
  convertAssetIconToFoundation: (icon: {
    asset: string;
    assetClass?: AssetClass;
    variant?: AssetIconVariant;
  }) => getAssetIconIcon(icon.asset, icon.assetClass ?? FOREX_ASSET_CLASS, icon.variant),
};

export const useAssetIconUtils = () => assetIconUtils;

export async function shareCryptoAddress(
  asset: { name?: string } | undefined,
  { address = '', tag, memo }: { address?: string; tag?: string; memo?: string } = {},
): Promise<void> {
  const second = tag || memo;
  await shareText(second ? `${address}\n${second}` : address, asset?.name ?? '').catch(
    () => undefined,
  );
}

export const useShareAddress = () => shareCryptoAddress;

export function useTelemetricsPartial() {
  const { updateTelemetricsConfig, submitTelemetrics } = useTelemetrics();
  return {
    updateTelemetricsConfig: (flow: RiskFlow) => updateTelemetricsConfig({ flow }),
    submitTelemetrics,
  };
}

const worldPay = { challengeReturnURL: VORLAN_3DS_CHALLENGE_COMPLETE_URL };

export const useWorldPay = () => worldPay;
