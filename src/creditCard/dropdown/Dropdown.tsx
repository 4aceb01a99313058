/*
 * Draws something that looks like an input but opens DropdownOptionsPanel when pressed. The choice
 * doesn't come back through a callback: each option names the route that receives it, and the
 * caller hands the result back in as selectedOption. The component itself keeps no state.
 */
import { ChevronDown } from '@frontend/design-system-icons';
import { TextInput, type TextInputProps, Touchable } from '@frontend/design-system-ui-kit-mobile';
import { StyleSheet, View } from 'react-native';
import { type OpenableRoute, useRootNavigation } from '../../navigation';

export interface DropdownOption {
  id: string;
  value: string;
  label: string;
  /** The route that hears of the choice. */
  onSelectOption: { route: OpenableRoute; routeOptions: object };
}

export interface DropdownOptions {
  title?: string;
  options: readonly DropdownOption[];
  searchable?: boolean;
  searchHint?: string;
}

/**
 * Dropdown takes out the four props that it draws with and sends the rest to the panel as route
 * parameters. A prop added here therefore reaches the panel, too, unless it is taken out as well.
 */
export interface DropdownProps
  extends DropdownOptions,
    Pick<TextInputProps, 'groupPosition' | 'placeholder'> {
  label: string;
  selectedOption?: DropdownOption;
}

/** Shows a choice that is made on a panel of its own. */
export function Dropdown({
  label,
  selectedOption,
  placeholder,
  groupPosition,
  ...panel
}: DropdownProps) {
  const navigation = useRootNavigation();
  // Empty until something is chosen, which leaves room for the placeholder.
  const value = selectedOption?.label ?? '';
  return (
    <Touchable
      accessibilityLabel={placeholder ?? label}
      accessibilityRole="button"
      aria-valuetext={value}
      onPress={() => navigation.navigate('DropdownOptionsPanel', panel)}
    >
      <View aria-hidden style={styles.untouchable}>
        <TextInput
          addon={<ChevronDown size="sm" tone="neutral" />}
          groupPosition={groupPosition}
          label={label}
          placeholder={placeholder}
          readOnly
          tabIndex={-1}
          value={value}
        />
      </View>
    </Touchable>
  );
}

/**
 * Presses have to reach the Touchable, not the field drawn inside it.
 */
const styles = StyleSheet.create({ untouchable: { pointerEvents: 'none' } });
