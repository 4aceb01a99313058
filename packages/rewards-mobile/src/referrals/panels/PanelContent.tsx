/*
 * Lays out one announcement from top to bottom: the illustration, a centred title with an optional
 * body, the main button and then any children. It holds no state and looks up no texts, so callers
 * pass in finished strings and the action for the button.
 */
import { BOTTOM_SHEET_SPACING, Button, Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import type { ReactNode } from 'react';

interface PanelContentProps {
  /**
   * Without one, the title moves to the top.
   */
  illustration?: ReactNode;
  title: string;
  body?: string;
  buttonText: string;
  onPress: () => void;
  /** Below the main button. */
  children?: ReactNode;
}

/** A picture, the news, and what to do now. */
export const PanelContent = ({
  illustration,
  title,
  body,
  buttonText,
  onPress,
  children,
}: PanelContentProps) => (
  <Layout gap={6} spacingHorizontal={BOTTOM_SHEET_SPACING}>
    {illustration}
    <Layout gap={2}>
      <Text accessibilityRole="header" textAlign="center" type="heading3">
        {title}
      </Text>
      {body && (
        <Text textAlign="center" tone="neutral">
          {body}
        </Text>
      )}
    </Layout>
    <Layout gap={3}>
      <Button onPress={onPress} size="xl" text={buttonText} tone="primary" />
      {children}
    </Layout>
  </Layout>
);
