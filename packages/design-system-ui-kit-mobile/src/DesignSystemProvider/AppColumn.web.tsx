import { MAX_APP_WIDTH, useTextColor, withOpacity } from '@frontend/design-system-core';
import { type ReactNode, useEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { arePressesHeld } from '../Arrival/pressHold';
import { dismissUppermost } from '../Overlay/useDismissRequest';
import { findMainScroller, findScroller } from './mainScroller';

/** The page beside the column belongs to the app: it is the backdrop of an open sheet, too. */
function takeMouseBeside(column: Element): () => void {
  const onPress = ({ target }: PointerEvent) => {
    const isBeside = target !== column && (target as Element).contains(column);
    if (isBeside && !arePressesHeld()) dismissUppermost();
  };
  const onWheel = ({ target, deltaY, ctrlKey }: WheelEvent) => {
    // Over what scrolls, the browser does it, and with the Ctrl key it zooms.
    if (ctrlKey || findScroller(target as Element)) return;
    findMainScroller(column)?.scrollBy(0, deltaY);
  };
  window.addEventListener('pointerdown', onPress);
  window.addEventListener('wheel', onWheel, { passive: true });
  return () => {
    window.removeEventListener('pointerdown', onPress);
    window.removeEventListener('wheel', onWheel);
  };
}

/** Keeps the app to a phone's width, in the middle of the window. */
export function AppColumn({ children }: { children: ReactNode }) {
  const column = useRef<View & Element>(null);
  // Unlike a border, it takes none of the width, and lies outside a window that the column fills.
  const boxShadow = `0 0 0 1px ${withOpacity(useTextColor({ tone: 'dimmed' }), 0.24)}`;
  useEffect(() => (column.current ? takeMouseBeside(column.current) : undefined), []);
  return (
    <View ref={column} style={[styles.column, { boxShadow }]} testID="AppColumn">
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  column: {
    flex: 1,
    marginHorizontal: 'auto',
    width: '100%',
    maxWidth: MAX_APP_WIDTH,
    // Not "hidden", with which the browser would scroll it to what is focused in a rising sheet.
    overflow: 'clip' as 'hidden',
  },
});
