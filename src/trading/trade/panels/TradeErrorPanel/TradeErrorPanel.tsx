/*
 * Builds the bottom sheet for a failed trade: a picture, a title and a body, with the caller's
 * actions below. The exported component carries two helpers as members, which give a caller's own
 * picture and buttons their default size and spacing.
 */
import { Warning } from '@frontend/design-system-mobile-illustrations';
import {
  BOTTOM_SHEET_SPACING,
  BottomSheet,
  ButtonGroup,
  type ButtonGroupProps,
  Illustration,
  InfoContent,
} from '@frontend/design-system-ui-kit-mobile';
import type { ComponentProps, ReactNode } from 'react';
import { DarkTheme } from '../../../../base/theme';

interface TradeErrorPanelProps {
  title: string;
  body: string;
  /**
   * Left out or null, it gives way to the warning picture.
   */
  illustration?: ReactNode;
  actions?: ReactNode;
  onDismiss: () => void;
  testID?: string;
}

/**
 * The props are spread last, so a caller's size wins over the default.
 */
const PanelIllustration = (props: ComponentProps<typeof InfoContent.Illustration>) => (
  <InfoContent.Illustration size="md" {...props} />
);

const Actions = (props: ButtonGroupProps) => (
  <ButtonGroup gap={3} spacingHorizontal={BOTTOM_SHEET_SPACING} spacingVertical={0} {...props} />
);

/**
 * The title is also the sheet's accessibility label, so a screen reader can name the panel.
 */
const Panel = ({ title, body, illustration, actions, onDismiss, testID }: TradeErrorPanelProps) => (
  <DarkTheme>
    <BottomSheet accessibilityLabel={title} isScreensPanel onDismiss={onDismiss} scrollable>
      <InfoContent
        align="center"
        body={body}
        decoration={illustration ?? <Illustration source={Warning} width={144} />}
        spacingBottom={7}
        spacingHorizontal={BOTTOM_SHEET_SPACING}
        spacingTop={5}
        testID={testID}
        title={title}
      />
      {actions}
    </BottomSheet>
  </DarkTheme>
);

/** Tells of a trade that failed. It is dark in every theme. */
export const TradeErrorPanel = Object.assign(Panel, { Illustration: PanelIllustration, Actions });
