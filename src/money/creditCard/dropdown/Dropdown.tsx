/*
 * Draws a field that looks like an input but opens `DropdownOptionsPanel` when pressed. It keeps
 * no choice of its own: the panel sends the chosen option to that option's route, and the field
 * changes once its parent passes another `selectedOption`.
 */
import { ChevronDown } from '@frontend/design-system-icons';
import type { TextInputProps } from '@frontend/design-system-ui-kit-mobile';
import { type OpenableRoute, useRootNavigation } from '../../../base/navigation';
import { FieldButton } from '../FieldButton';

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
  // `panel` is what remains of the props, namely the `DropdownOptions`, and goes along as the
  // route's parameters.
  const navigation = useRootNavigation();
  return (
    <FieldButton
      accessibilityLabel={placeholder ?? label}
      addon={<ChevronDown size="sm" tone="neutral" />}
      groupPosition={groupPosition}
      label={label}
      onPress={() => navigation.navigate('DropdownOptionsPanel', panel)}
      placeholder={placeholder}
      value={selectedOption?.label ?? ''}
    />
  );
}
