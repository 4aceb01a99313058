import type { ButtonProps } from '@frontend/design-system-ui-kit-mobile';
import type { AssetReference } from '@frontend/trading-utils';
import type { ReactElement, ReactNode } from 'react';

/** The asset of a page, with the class that the catalogue gives it. */
export interface PageAsset extends AssetReference {
  subclass?: string;
}

export interface AssetParams {
  /** Of a bundle, its id. */
  assetName: string;
  assetClass: string;
  /** What was asked for, where a share's tokenized twin stands in for it. */
  fallbackAssetClass?: string;
  /** A page that is opened anew with other parameters goes back to its top… */
  scrollToTop?: boolean;
  /** …and does so without an animation. */
  transitionInstantly?: boolean;
}

/** What the features that have a section on the page are told. */
export interface AssetSectionProps {
  asset: PageAsset;
  isAuthenticated: boolean;
  /** A share, tokenized or not, and no coin or currency. */
  isShare: boolean;
  isCoin: boolean;
}

export interface StatSheetParams {
  title?: string | ReactElement;
  body?: ReactNode;
  content?: ReactNode;
  buttonPropsList?: readonly ButtonProps[];
}

export interface RangeLabels {
  lowLabel: string;
  highLabel: string;
  openLabel: string;
  currentLabel: string;
}

export interface RangeFigures {
  low?: number;
  high?: number;
  open?: number;
  current?: number;
  labels: RangeLabels;
}

export interface Described {
  title: string;
  description: string;
}

export interface EarnSheetParams {
  allocationBreakdownContent?: ReactNode;
  buttonsContent?: ReactNode;
}
