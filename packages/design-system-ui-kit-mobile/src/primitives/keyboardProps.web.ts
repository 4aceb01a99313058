import type { KeyboardEvent } from 'react';
import type { ViewProps } from 'react-native';
import type { KeyActions } from './keyboardProps';

/** Lets the keys named do something while the view, or something in it, has the focus. */
export function keyboardProps(actions: KeyActions): ViewProps {
  const onKeyDown = (event: KeyboardEvent) => {
    const action = actions[event.key];
    if (!action || event.altKey || event.ctrlKey || event.metaKey) return;
    event.preventDefault();
    // A key that is held down must not do more than was meant.
    if (!event.repeat || event.key.startsWith('Arrow')) action();
  };
  return { onKeyDown } as ViewProps;
}
