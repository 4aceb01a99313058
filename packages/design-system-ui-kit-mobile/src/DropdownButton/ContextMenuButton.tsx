import { type ReactElement, type ReactNode, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { type SharedValue, useSharedValue } from 'react-native-reanimated';
import { Touchable } from '../Touchable';
import { Menu, MenuOpenContext } from './Menu';
import { type DropdownChoice, type SingleChoice, useDropdown } from './useDropdown';

export interface MenuEvents {
  onShow?: () => void;
  onHide?: () => void;
}

export interface MenuTrigger {
  onPressDropdown: () => void;
  menuActive: SharedValue<boolean>;
  parsedValue: string | string[] | undefined;
}

export type ContextMenuButtonNewProps = DropdownChoice &
  MenuEvents & { testID?: string; children: (trigger: MenuTrigger) => ReactNode };

/** Opens a menu at the control that its child draws. A multiple choice keeps the menu open. */
export function ContextMenuButtonNew(props: ContextMenuButtonNewProps) {
  const { items, multiselect = false, value, onShow, onHide, testID, children } = props;
  const { parsedValue, handleChange } = useDropdown(props);
  const anchor = useRef<View>(null);
  const menuActive = useSharedValue(false);
  const [isOpen, setIsOpen] = useState(false);

  const changeOpen = (next: boolean) => {
    if (next === isOpen) return;
    setIsOpen(next);
    menuActive.set(next);
    (next ? onShow : onHide)?.();
  };

  return (
    <View ref={anchor} collapsable={false} style={styles.anchor} testID={testID}>
      <MenuOpenContext value={isOpen}>
        {children({ onPressDropdown: () => changeOpen(true), menuActive, parsedValue })}
      </MenuOpenContext>
      {isOpen && (
        <Menu
          anchor={anchor}
          chosenIds={[value ?? []].flat()}
          items={items}
          kind={multiselect ? 'multiple' : value === undefined ? 'actions' : 'single'}
          onChoose={(id) => {
            handleChange(id);
            if (!multiselect) changeOpen(false);
          }}
          onDismiss={() => changeOpen(false)}
        />
      )}
    </View>
  );
}

export interface ContextMenuButtonProps extends Omit<SingleChoice, 'multiselect'> {
  accessibilityLabel?: string;
  testID?: string;
  /** Only shows the control, such as a read-only field: the press is taken around it. */
  children: ReactElement;
}

/** The older form of `ContextMenuButtonNew`, for a trigger that takes no press itself. */
export const ContextMenuButton = ({
  accessibilityLabel,
  children,
  ...props
}: ContextMenuButtonProps) => (
  <ContextMenuButtonNew {...props}>
    {({ onPressDropdown }) => (
      <Touchable accessibilityLabel={accessibilityLabel} onPress={onPressDropdown}>
        <View pointerEvents="none">{children}</View>
      </Touchable>
    )}
  </ContextMenuButtonNew>
);

const styles = StyleSheet.create({ anchor: { flexShrink: 1 } });
