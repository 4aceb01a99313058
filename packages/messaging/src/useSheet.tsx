import { Foundation } from '@frontend/design-system-core';
import {
  BottomSheet,
  type BottomSheetProps,
  type InfoContentProps,
} from '@frontend/design-system-ui-kit-mobile';

export type SheetProps = Pick<
  BottomSheetProps,
  'accessibilityLabel' | 'children' | 'dismissible' | 'footer' | 'onDismiss' | 'ref'
>;

/** What a screen reader calls the sheet of a message: its first words that are plain text. */
export const sheetLabelOf = ({ title, body }: Pick<InfoContentProps, 'body' | 'title'>) =>
  [title, body].find((words) => typeof words === 'string');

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
