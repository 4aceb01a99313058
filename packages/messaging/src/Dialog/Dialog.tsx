import {
  ButtonGroup,
  type ButtonGroupProps,
  InfoContent,
  type InfoContentProps,
  Screen,
} from '@frontend/design-system-ui-kit-mobile';
import { type SheetProps, sheetLabelOf, useSheet } from '../useSheet';

interface DialogProps extends Omit<InfoContentProps, 'ref'>, Pick<ButtonGroupProps, 'buttons'> {
  onDismiss?: () => void;
}

export interface DialogScreenProps extends DialogProps {
  screenTitle?: string;
}

export interface DialogSheetProps extends DialogProps, Pick<SheetProps, 'dismissible' | 'ref'> {}

function DialogScreen({ screenTitle, onDismiss, buttons, ...content }: DialogScreenProps) {
  return (
    <Screen
      footer={<ButtonGroup buttons={buttons} />}
      header={<Screen.NavBar title={screenTitle} onClose={onDismiss} />}
      scrollable
      tone="neutral"
    >
      <Screen.ScrollView>
        <InfoContent align="center" spacingHorizontal={9} spacingVertical={5} {...content} />
      </Screen.ScrollView>
    </Screen>
  );
}

function DialogSheet({ dismissible, onDismiss, buttons, ref, ...content }: DialogSheetProps) {
  const Sheet = useSheet();
  return (
    <Sheet
      ref={ref}
      accessibilityLabel={sheetLabelOf(content)}
      dismissible={dismissible}
      footer={<ButtonGroup buttons={buttons} />}
      onDismiss={onDismiss}
    >
      <InfoContent align="center" spacingVertical={5} {...content} />
    </Sheet>
  );
}

/** A message with its buttons: a whole screen, or a sheet that is open while it is mounted. */
export const Dialog = { Screen: DialogScreen, Sheet: DialogSheet };
