/*
 * Turns a choice among items into the labels that a trigger shows and the handler that a menu
 * calls. It keeps no state: the caller owns `value` and hears of each press through `onChange`.
 */
import { toggleId } from '../primitives';

export interface MenuItem {
  id: string;
  label: string;
}

export interface SingleChoice {
  items: readonly MenuItem[];
  multiselect?: false;
  /** Left out in a menu of actions. */
  value?: string;
  onChange: (id: string) => void;
}

export interface MultipleChoice {
  items: readonly MenuItem[];
  multiselect: true;
  value?: readonly string[];
  onChange: (ids: string[]) => void;
}

export type DropdownChoice = SingleChoice | MultipleChoice;

/** The labels of what is chosen, and what choosing an item does. */
export function useDropdown(choice: DropdownChoice): {
  parsedValue: string | string[] | undefined;
  handleChange: (id: string) => void;
} {
  const labelOf = (id: string) => choice.items.find((item) => item.id === id)?.label;
  // A `multiselect` that is left out lands here too, and the check narrows the type for both
  // branches.
  if (!choice.multiselect) {
    return {
      parsedValue: choice.value ? labelOf(choice.value) : undefined,
      handleChange: (id) => choice.onChange(id),
    };
  }
  const { value, onChange } = choice;
  // Ids that no item has are dropped: with only `a` in the list, `['a', 'x']` gives one label.
  return {
    parsedValue: value?.length ? value.flatMap((id) => labelOf(id) ?? []) : undefined,
    // Reports the whole new list, not just the id that was pressed.
    handleChange: (id) => onChange(toggleId(value, id)),
  };
}
