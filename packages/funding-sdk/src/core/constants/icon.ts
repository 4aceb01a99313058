/*
 * Describes the SDK's pictures as values told apart by their type. A brand icon needs nothing but
 * its type, while the others carry what it takes to draw them, such as a network's name or an icon
 * component.
 */
import type { IconComponent, IconProps } from '@frontend/design-system-core';
import type { ComponentType } from 'react';
import type { FundingSDKIconType } from './fundingSDKIconType';

export type FundingSDKIconSize = 'xs' | 'sm' | 'md' | 'lg' | 'xl' | 'xxl';

type DescribedIcon =
  | { type: 'Network'; networkName: string; networkAsset: string; size?: FundingSDKIconSize }
  | { type: 'Asset'; asset: string; assetClass?: string; size?: FundingSDKIconSize }
  | {
      type: 'VDSIcon';
      vdsIcon: IconComponent;
      size?: FundingSDKIconSize;
      tone?: IconProps['tone'];
      circle?: boolean;
    }
  /** A PNG picture. */
  | { type: 'Base64'; base64: string }
  | { type: 'VDSLogo'; logo: ComponentType<{ width?: number; height?: number }> }
  | { type: 'PlaidInstitutionIconFromCDN'; institutionId: string; size?: FundingSDKIconSize };

/**
 * Leaves out the described types, so that an 'Asset' icon without its asset doesn't compile.
 */
export type FundingSDKBrandIconType = Exclude<FundingSDKIconType, DescribedIcon['type']>;

/** What a picture should show; the host's kit draws it. */
export type FundingSDKIcon = { type: FundingSDKBrandIconType } | DescribedIcon;
