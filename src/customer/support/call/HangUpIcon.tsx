/*
 * Turns the ordinary phone icon by 135 degrees to make a hang-up icon, passing colour and size
 * through so that buttons can take it as their icon.
 */
import { getFoundationalComponent } from '@frontend/design-system-core';
import { Phone2 } from '@frontend/design-system-icons';
import { StyleSheet, View } from 'react-native';

const Handset = getFoundationalComponent(Phone2);

/** The handset lies on its cradle. */
export const HangUpIcon = (look: { color: string; size: number }) => (
  <View style={styles.lying}>
    <Handset {...look} />
  </View>
);

const styles = StyleSheet.create({ lying: { transform: [{ rotate: '135deg' }] } });
