import {
  Button,
  ButtonGroup,
  type ButtonProps,
  InfoContent,
  type InfoContentProps,
  useBottomSheetRef,
} from '@frontend/design-system-ui-kit-mobile';
import { sheetLabelOf, useSheet } from '../useSheet';

export interface PopoverParams
  extends Pick<InfoContentProps, 'body' | 'children' | 'decoration' | 'title'> {
  align?: 'start' | 'center';
  buttonPropsList?: readonly ButtonProps[];
}

export interface PopoverRouteProps {
  route: { params: PopoverParams };
  onDismiss?: () => void;
}

export function PopoverRoute({ route, onDismiss }: PopoverRouteProps) {
  const { align, title, body, decoration, children, buttonPropsList = [] } = route.params;
  const Sheet = useSheet();
  const sheet = useBottomSheetRef();
  const buttons = buttonPropsList.map((props, position) => (
    <Button
      // biome-ignore lint/suspicious/noArrayIndexKey: the list stays as it is while the sheet is open
      key={position}
      size="xl"
      {...props}
      emphasis={props.emphasis ?? 'medium'}
      // The sheet stands above every screen, also one that a button opens.
      onPress={(...press) => {
        void sheet.current?.dismiss();
        props.onPress?.(...press);
      }}
    />
  ));
  return (
    <Sheet
      ref={sheet}
      accessibilityLabel={sheetLabelOf(route.params)}
      footer={buttons.length > 0 ? <ButtonGroup buttons={buttons} /> : undefined}
      onDismiss={onDismiss}
    >
      <InfoContent {...{ align, title, body, decoration }} spacingBottom={5}>
        {children}
      </InfoContent>
    </Sheet>
  );
}
