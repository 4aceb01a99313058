import { useLayoutEffect, useState } from 'react';
import { View } from 'react-native';
import type { LayoutDirectionProps } from './LayoutDirection';

/** Components read the page's direction once, so they are mounted anew after it has turned. */
export function LayoutDirection({ direction, children }: LayoutDirectionProps) {
  const [pageDirection, setPageDirection] = useState<string>();
  useLayoutEffect(() => {
    document.documentElement.dir = direction;
    setPageDirection(direction);
  }, [direction]);
  return (
    <View {...{ dir: direction }} style={{ flex: 1 }}>
      {pageDirection === direction && children}
    </View>
  );
}
