import { Touchable } from '@frontend/design-system-ui-kit-mobile';
import { cloneElement, type ReactElement, type ReactNode } from 'react';
import { usePopover } from './PopoverProvider';
import { type PopoverParams, PopoverRoute } from './PopoverRoute';

interface TriggerProps {
  onPress: () => void;
}

export interface PopoverProps extends Omit<PopoverParams, 'children'> {
  /** The trigger. */
  children: ReactElement<Partial<TriggerProps>> | ((trigger: TriggerProps) => ReactNode);
  /** Stands under the body. */
  content?: ReactNode;
}

function PopoverAround({ children, content, ...params }: PopoverProps) {
  const open = usePopover();
  const onPress = () => open({ ...params, children: content });
  return typeof children === 'function'
    ? children({ onPress })
    : cloneElement(children, { onPress });
}

/** Makes anything pressable open a sheet that explains it. */
export const Popover = Object.assign(PopoverAround, { Trigger: Touchable, Route: PopoverRoute });
