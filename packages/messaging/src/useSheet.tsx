import { Foundation } from '@frontend/design-system-core';
import { BottomSheet, type BottomSheetProps } from '@frontend/design-system-ui-kit-mobile';

export type SheetProps = Pick<
  BottomSheetProps,
  'children' | 'dismissible' | 'footer' | 'onDismiss' | 'ref'
>;

const contentStyle = {
  paddingTop: Foundation.spacing[5],
  // In line with the edges of the footer's buttons.
  paddingHorizontal: Foundation.spacing[9],
};

const Sheet = (props: SheetProps) => (
  <BottomSheet {...props} disableFooterSpacing style={contentStyle} />
);

/** The sheet in which dialogs and popovers stand. */
export const useSheet = () => Sheet;
