/*
 * Describes label and value rows, and the notes around them, as data that a screen can render
 * without knowing the flow behind it. Rows sit in titled groups, and a row may itself hold groups,
 * so the structure is recursive.
 */
import type { IconComponent, Tone } from '@frontend/design-system-core';
import type { ReactNode } from 'react';
import type {
  FundingSDKInfoBannerCardType,
  FundingSDKInfoBannerType,
} from '../constants/listKinds';
import type { FundingAssetInfo } from './asset';

export interface FundingSDKInfoAssetAmount {
  amount: number | string;
  asset: string;
  assetInfo?: FundingAssetInfo;
  /** The number alone. */
  formattedAmount: string;
  fullText: string;
}

export interface FundingSDKInfoText {
  text: string;
  copyText?: string;
  required?: boolean;
  tone?: Tone;
}

export interface FundingSDKInfoCountdown {
  /**
   * A moment rather than a duration, so the time left can be worked out afresh whenever it is
   * drawn.
   */
  countdownTill: Date;
  format?: 'x-left' | 'mm:ss';
}

/**
 * No member carries a type tag. Readers must test for a string first and then for a telling
 * property such as `amount`, `text`, `countdownTill` or `jsxNode`, so a new member needs a
 * property that the others lack.
 */
export type FundingSDKInfoValue =
  | string
  | FundingSDKInfoAssetAmount
  | FundingSDKInfoText
  | FundingSDKInfoCountdown
  | { jsxNode: ReactNode };

export interface FundingSDKInfoItem {
  label: string;
  value?: FundingSDKInfoValue;
  isLoading?: boolean;
  secondaryLabel?: string | FundingSDKInfoCountdown;
  secondaryValue?: FundingSDKInfoValue;
  separatorAfter?: boolean;
  /** A row with either of these opens a panel that shows it. */
  description?: ReactNode;
  children?: FundingSDKGroupedInfoItems;
}

export interface FundingSDKPreNote {
  type: FundingSDKInfoBannerCardType;
  /**
   * Unlike the title of a post-note, this one can pair a label with a live value, such as a
   * countdown.
   */
  title?: string | { label: string; value?: FundingSDKInfoValue };
  body?: ReactNode;
  separatorAfter?: boolean;
}

export interface FundingSDKPostNote {
  type: FundingSDKInfoBannerType;
  title?: string;
  body?: ReactNode;
  tone?: 'negative' | 'warning' | 'neutral' | 'info' | 'primary' | 'positive';
  size?: 'sm' | 'md' | 'lg';
  /** True stands for the maker's logo. */
  icon?: IconComponent | true;
}

export interface FundingSDKInfoItemGroup {
  groupTitle: string;
  items: FundingSDKInfoItem[];
  /** The whole group as one text. */
  copy?: { label: string; value: string };
  postNote?: FundingSDKPostNote;
}

export type FundingSDKGroupedInfoItems = FundingSDKInfoItemGroup[];
