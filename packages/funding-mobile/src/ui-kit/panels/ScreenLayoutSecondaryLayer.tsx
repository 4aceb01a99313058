import { BOTTOM_SHEET_SPACING, BottomSheet, Layout } from '@frontend/design-system-ui-kit-mobile';
import type { OneFundingScreenProps } from '@frontend/funding-sdk';
import { ScreenTheme } from '../layout/DizezTheme';

/** A step of a flow as a sheet. */
export const ScreenLayoutSecondaryLayer = ({
  isDizezTheme,
  variant = 'scrollable-content',
  title,
  subtitle,
  bodyTopContent,
  bodyMiddleContent,
  bodyBottomContent,
}: OneFundingScreenProps) => (
  <ScreenTheme isDizezTheme={isDizezTheme}>
    <BottomSheet
      description={typeof subtitle === 'string' ? subtitle : undefined}
      isScreensPanel
      scrollable={variant === 'scrollable-content'}
      title={title}
    >
      <Layout gap={6} spacingHorizontal={BOTTOM_SHEET_SPACING} spacingTop={3} testID="FundingSheet">
        {bodyTopContent}
        {bodyMiddleContent}
        {bodyBottomContent}
      </Layout>
    </BottomSheet>
  </ScreenTheme>
);
