import { findNodeHandle, type View } from 'react-native';
import { KeyboardControllerNative } from 'react-native-keyboard-controller';
import type { Box } from './measure';

/**
 * Where a view stands in the window, in which overlays are drawn. On iOS, `measureInWindow` counts
 * from the sheet or modal screen around the view, wherever that stands. So this asks the platform.
 */
export function measure(view: View | null, onMeasured: (box: Box) => void) {
  const tag = findNodeHandle(view);
  if (tag === null) return;
  KeyboardControllerNative.viewPositionInWindow(tag).then(onMeasured, () =>
    // The platform finds no view while the app isn't in front, nor one that draws nothing of its own.
    view?.measureInWindow((x, y, width, height) => onMeasured({ x, y, width, height })),
  );
}
