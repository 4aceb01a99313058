import { Foundation } from '@frontend/design-system-core';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

/** The bar at a sheet's upper end, with room for itself above what follows. */
export const DragHandle = memo(function DragHandle() {
  return (
    <>
      <View style={styles.handle} testID="DragHandle" />
      <View style={styles.spacer} />
    </>
  );
});

const WIDTH = 40;

const styles = StyleSheet.create({
  handle: {
    position: 'absolute',
    top: Foundation.spacing[3],
    left: '50%',
    width: WIDTH,
    height: 4,
    marginLeft: -WIDTH / 2,
    backgroundColor: Foundation.color.grey[500],
    borderRadius: Foundation.borderRadius[2],
  },
  spacer: { height: Foundation.spacing[4] },
});
