/*
 * Lays out the content of an explanatory sheet: title and subtitle on top, then description, rows
 * of figures and children, and the buttons last. Parts that were not given are left out, and
 * without buttons their container is left out too, so that no gap remains. It holds no state;
 * texts and actions come from the caller.
 */
import type { Tone } from '@frontend/design-system-core';
import {
  BOTTOM_SHEET_SPACING,
  Button,
  type ButtonProps,
  InfoContent,
  Layout,
  Text,
} from '@frontend/design-system-ui-kit-mobile';
import type { ReactNode } from 'react';

interface Breakdown {
  left: string;
  right: string;
}

/**
 * Exported on its own, so that rows which need hooks for their texts can be passed as children and
 * still look like the others.
 */
export const InfoDetailsSheetBreakdown = ({ left, right }: Breakdown) => (
  <Text type="body1">
    {left}: <Text type="label1">{right}</Text>
  </Text>
);

export interface InfoDetailsSheetLayoutProps {
  title: string;
  subtitle?: string;
  /** Of the subtitle. */
  tone?: Tone;
  description?: string;
  /**
   * The left text is also the React key, so it has to differ from row to row.
   */
  breakdowns?: readonly Breakdown[];
  /**
   * Keyed by their text, which therefore must not occur twice.
   */
  buttons?: readonly (ButtonProps & { text: string })[];
  children?: ReactNode;
}

/** What one figure of the review means. */
export function InfoDetailsSheetLayout({
  title,
  subtitle,
  tone,
  description,
  breakdowns = [],
  buttons = [],
  children,
}: InfoDetailsSheetLayoutProps) {
  return (
    <Layout gap={7} spacingHorizontal={BOTTOM_SHEET_SPACING} spacingTop={5}>
      <InfoContent
        body={
          <Layout gap={3} spacingTop={2}>
            {description && (
              <Text tone="neutral" type="body1">
                {description}
              </Text>
            )}
            {breakdowns.map((breakdown) => (
              <InfoDetailsSheetBreakdown key={breakdown.left} {...breakdown} />
            ))}
            {children}
          </Layout>
        }
        title={
          <>
            <Text accessibilityRole="header" tone="primary" type="heading3">
              {title}
            </Text>
            {subtitle && (
              <Text tone={tone} type="heading3">
                {subtitle}
              </Text>
            )}
          </>
        }
      />
      {buttons.length > 0 && (
        <Layout gap={3}>
          {buttons.map((button) => (
            <Button key={button.text} {...button} />
          ))}
        </Layout>
      )}
    </Layout>
  );
}
