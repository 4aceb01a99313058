export { BaseDropdownButton, type BaseDropdownButtonProps } from './BaseDropdownButton';
export {
  ContextMenuButton,
  ContextMenuButtonNew,
  type ContextMenuButtonNewProps,
  type ContextMenuButtonProps,
  type MenuTrigger,
} from './ContextMenuButton';
export {
  DropdownButton,
  DropdownButtonNew,
  type DropdownButtonNewProps,
  type DropdownButtonProps,
} from './DropdownButton';
export { DropdownButtonTrigger, type DropdownButtonTriggerProps } from './DropdownButtonTrigger';
export { type MenuItem, useDropdown } from './useDropdown';
