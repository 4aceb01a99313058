import {
  BOTTOM_SHEET_SPACING,
  BottomSheet,
  Layout,
  Text,
  type TextProps,
} from '@frontend/design-system-ui-kit-mobile';
import type { ReactNode } from 'react';

interface PanelSheetProps {
  title?: string;
  titleAlign?: TextProps['textAlign'];
  /** What a screen reader calls a panel without a title. */
  name?: string;
  dismissible?: boolean;
  children: ReactNode;
}

/** The frame of the panels that are only words, and so have none of `InfoSheet`'s buttons. */
export const PanelSheet = ({
  title,
  titleAlign = 'left',
  name = title,
  dismissible,
  children,
}: PanelSheetProps) => (
  <BottomSheet accessibilityLabel={name} dismissible={dismissible} isScreensPanel scrollable>
    <Layout gap={5} spacingBottom={5} spacingHorizontal={BOTTOM_SHEET_SPACING} spacingTop={5}>
      {title && (
        <Text accessibilityRole="header" textAlign={titleAlign} type="heading6">
          {title}
        </Text>
      )}
      {children}
    </Layout>
  </BottomSheet>
);

export const ExplainerPanel = ({
  body,
  bodyType = 'body2',
  children,
  ...frame
}: Pick<PanelSheetProps, 'title' | 'titleAlign'> & {
  body: string;
  children?: ReactNode;
  bodyType?: TextProps['type'];
}) => (
  <PanelSheet {...frame}>
    <Text tone="neutral" type={bodyType}>
      {body}
    </Text>
    {children}
  </PanelSheet>
);
