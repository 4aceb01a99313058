import type { ComponentType } from 'react';
import { BaseDropdownButton } from './BaseDropdownButton';
import { ContextMenuButtonNew, type MenuEvents } from './ContextMenuButton';
import { DropdownButtonTrigger } from './DropdownButtonTrigger';
import type { DropdownFaceProps } from './DropdownFace';
import type { DropdownChoice } from './useDropdown';

export type DropdownButtonNewProps = DropdownChoice &
  MenuEvents &
  Omit<DropdownFaceProps, 'menuActive' | 'onPress' | 'value'>;

export type DropdownButtonProps = DropdownButtonNewProps;

function Dropdown(props: DropdownButtonNewProps & { Face: ComponentType<DropdownFaceProps> }) {
  const { Face, items, multiselect, onChange, onHide, onShow, testID, value, ...faceProps } = props;
  return (
    <ContextMenuButtonNew {...props}>
      {({ menuActive, onPressDropdown, parsedValue }) => (
        <Face
          {...faceProps}
          menuActive={menuActive}
          onPress={onPressDropdown}
          value={parsedValue}
        />
      )}
    </ContextMenuButtonNew>
  );
}

/** Shows the current choice, and opens a menu of the others. */
export const DropdownButtonNew = (props: DropdownButtonNewProps) => (
  <Dropdown {...props} Face={BaseDropdownButton} />
);

/** The older look of `DropdownButtonNew`. */
export const DropdownButton = (props: DropdownButtonProps) => (
  <Dropdown {...props} Face={DropdownButtonTrigger} />
);
