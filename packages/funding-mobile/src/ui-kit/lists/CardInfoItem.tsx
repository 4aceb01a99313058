/*
 * Draws one card: an optional icon, then a column of title and texts between two rows of tags,
 * then more tags and a free component at the end. Props it doesn't use itself go on to the card
 * unchanged.
 */
import { Card, type CardProps, Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import type { FundingSDKIcon, FundingSDKTag } from '@frontend/funding-sdk';
import type { ReactNode } from 'react';
import { SDKIcon } from '../icons/SDKIcon';
import { Tags } from './Tags';

export interface CardInfoItemProps
  extends Pick<CardProps, 'disabled' | 'groupPosition' | 'onPress' | 'selected' | 'variant'> {
  title: string;
  /** One line under the title, such as an account's number. */
  subtitle?: string;
  /**
   * Unlike the subtitle, this may wrap over several lines.
   */
  description?: string;
  icon?: FundingSDKIcon;
  tags?: readonly FundingSDKTag[];
  topTags?: readonly FundingSDKTag[];
  rightTags?: readonly FundingSDKTag[];
  /**
   * Moves the content in by 6 spacing steps; the card itself stays as wide as the others.
   */
  indented?: boolean;
  rightComponent?: ReactNode;
}

/**
 * Tags draws its row, spacing included, even for an empty list, so an empty list becomes undefined
 * to leave no gap.
 */
const unlessEmpty = (tags: readonly FundingSDKTag[] | undefined) =>
  tags?.length ? tags : undefined;

export function CardInfoItem({
  title,
  subtitle,
  description,
  icon,
  tags,
  topTags,
  rightTags,
  indented,
  rightComponent,
  selected,
  ...card
}: CardInfoItemProps) {
  return (
    // A row that is not the chosen one leads on: it is a button, and no unticked radio button.
    <Card {...card} selected={selected || undefined}>
      <Layout align="center" gap={4} horizontal spacingStart={indented ? 6 : 0}>
        {icon && <SDKIcon icon={icon} size="xl" />}
        <Layout flex>
          <Tags isCompact spacingBottom={2} tags={unlessEmpty(topTags)} />
          <Text type="label1">{title}</Text>
          {subtitle ? (
            <Text numberOfLines={1} tone="neutral" type="body2">
              {subtitle}
            </Text>
          ) : null}
          {description ? (
            <Text tone="neutral" type="body2">
              {description}
            </Text>
          ) : null}
          <Tags isCompact spacingTop={3} tags={unlessEmpty(tags)} />
        </Layout>
        <Tags isCompact tags={unlessEmpty(rightTags)} />
        {rightComponent}
      </Layout>
    </Card>
  );
}
