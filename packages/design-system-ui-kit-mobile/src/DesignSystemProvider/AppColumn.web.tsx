import { MAX_APP_WIDTH, useTextColor, withOpacity } from '@frontend/design-system-core';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

/** Keeps the app to a phone's width, in the middle of the window. */
export function AppColumn({ children }: { children: ReactNode }) {
  // Unlike a border, it takes none of the width, and lies outside a window that the column fills.
  const boxShadow = `0 0 0 1px ${withOpacity(useTextColor({ tone: 'dimmed' }), 0.24)}`;
  return (
    <View style={[styles.column, { boxShadow }]} testID="AppColumn">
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
