import type { TextType } from '@frontend/design-system-core';
import type { TextValues } from '@frontend/monorepo-intl-legacy';
import type { AmountFormatPreset } from '../constants/amountFormatPreset';
import type { MethodsConfigDocument } from '../constants/methodsConfig';
import type { FundingPlatform } from '../constants/platforms';
import type { FundingSDKAssetInfo } from './asset';

export interface FundingSDKConfig {
  platform: FundingPlatform;
  locale: string;
  localeForNumbersFormat?: string;
  /** "body2" when it is not set. */
  sdkInfoItemsDefaultTextType?: TextType;
  disableAutoInvalidateFundingQueries?: boolean;
  cfClientId?: string;
  cfClientSecret?: string;
}

/** What the host's flags say, for code outside of React. */
export interface FeatureFlagsProxy {
  getFlagValue<Key extends keyof DeclaredFlags>(key: Key): DeclaredFlags[Key];
}

export interface AmountFormatOptions {
  /** "$5" in place of "5 USD". Coins have no symbol. */
  useShortSymbol?: boolean;
  isCompact?: boolean;
  decimalsUsed?: 'displayDecimals' | 'fundingDecimals';
  isFixedDecimals?: boolean;
}

export type AmountFormatChooser = (
  assetInfo: FundingSDKAssetInfo,
  sdkConfig: FundingSDKConfig,
) => AmountFormatPreset;

export type AmountFormat = AmountFormatPreset | AmountFormatChooser | AmountFormatOptions;

export interface FormattedAmount {
  formattedAmount: string;
  formattedAmountWithAsset: string;
}

export interface FormatAmountFn {
  (amount: number | string, asset: string, format: AmountFormat, output: 'full'): FormattedAmount;
  (
    amount: number | string,
    asset: string,
    format: AmountFormat,
    output: 'formattedAmountWithAsset',
  ): string;
}

export interface MethodConfigQuery {
  mode?: string;
  asset?: string;
  method?: string;
}

export type ResolveMethodConfig = (
  query: Required<MethodConfigQuery>,
) => { disabledByGate?: boolean; disabledByExperiment?: boolean } | undefined;

export interface MethodConfigSources {
  /** The value of the flag `fundingMethodsConfig`. */
  ldFlagValue?: MethodsConfigDocument;
  resolveMethodConfig?: ResolveMethodConfig;
  statsigEnabled?: boolean;
}

/** Takes any key, since many are built from the backend's names; `TranslateExists` guards those. */
export type TranslateFn = (key: string, values?: TextValues) => string;
export type TranslateExists = (key: string) => boolean;
