import type { PortableTextBlock } from '@frontend/content-sdk';
import type { SpacingProps, TextType, Tone } from '@frontend/design-system-core';
import type {
  NotificationProps,
  QRCodeProps,
  SkeletonProps,
  TextProps,
} from '@frontend/design-system-ui-kit-mobile';
import type { ReactNode } from 'react';
import type { DimensionValue } from 'react-native';
import type { FundingSDKIcon } from '../constants';
import type { FundingSDKGroupedInfoItems } from '../types';

export type TextDecorationLine = TextProps['textDecorationLine'] | 'lineThrough';

export interface KitTextProps extends Omit<TextProps, 'textDecorationLine' | 'tone'> {
  tone?: Tone | 'goldenGradient';
  textDecorationLine?: TextDecorationLine;
  /** A dashed underline that can be pressed is a tooltip. */
  textDecorationStyle?: 'solid' | 'dashed';
}

export interface KitNotificationProps extends Omit<NotificationProps, 'icon'> {
  /** True stands for the maker's logo. */
  icon?: NotificationProps['icon'] | true;
}

export interface SkeletonItemProps extends SkeletonProps {
  width?: DimensionValue;
  height?: DimensionValue;
}

export interface SDKGroupedInfoItemsProps {
  sdkGroupedInfoItems: FundingSDKGroupedInfoItems | undefined;
  /** False puts each value under its label. */
  horizontal?: boolean;
}

export interface InfoPanelContent {
  title?: string;
  description: string;
  /** The button shows only when both are given. */
  learnMoreText?: string;
  onLearnMore?: () => void;
}

export interface InfoPopoverProps extends InfoPanelContent {
  triggerText: string;
  /** For hosts that draw a popover; on a phone it is always a sheet. */
  placement?: string;
}

export type InstructionItem = {
  icon: FundingSDKIcon;
  title?: string;
  text?: ReactNode;
  portableText?: readonly PortableTextBlock[];
  content?: ReactNode;
};

export interface PortableTextTypes {
  normalTextType?: TextType;
  strongTextType?: TextType;
  linkTextType?: TextType;
}

export interface PortableTextProps extends PortableTextTypes {
  portableText: readonly PortableTextBlock[];
}

export interface KitQRCodeProps extends Omit<QRCodeProps, 'size'> {
  size?: QRCodeProps['size'];
}

export interface ShareButtonProps extends Pick<SpacingProps, 'spacingTop'> {
  value: string;
}

export interface CryptoFullAddressProps extends Pick<TextProps, 'testID' | 'tone'> {
  address: string;
  justify?: 'start' | 'center';
  type?: TextType | 'mono';
}

export interface LimitItemProps {
  label: string;
  /** Formatted, like `caption`: "$7,500 left" and "of $10,000". */
  value: string;
  caption?: string;
  /** The share that is used up, from 0 to 1, drawn as a bar. */
  usedShare?: number;
}

export interface LimitGroupProps {
  title?: string;
  items: readonly LimitItemProps[];
}

export interface LimitsContentProps {
  groups: readonly LimitGroupProps[];
  /** Without it, no higher limits are offered. */
  onGetHigherLimits?: () => void;
}
