export { Popover, type PopoverProps } from './Popover';
export { PopoverProvider, usePopover } from './PopoverProvider';
export { type PopoverParams, PopoverRoute } from './PopoverRoute';
