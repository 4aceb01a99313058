/*
 * Layout styles for several components; `stickyBottom` lies over its parent's lower edge, outside
 * the flow.
 */
import { StyleSheet } from 'react-native';

export const sharedStyles = StyleSheet.create({
  center: { alignItems: 'center', justifyContent: 'center' },
  flex: { flex: 1 },
  row: { flexDirection: 'row' },
  stickyBottom: { position: 'absolute', bottom: 0, left: 0, right: 0 },
});
