/*
 * Places the crop overlay over a plain coloured picture, once during cropping and once in its
 * final state.
 */
import { StyleSheet, View } from 'react-native';
import { Overlay } from '../../../components/Overlay';
import { Example } from '../Example';

/**
 * Smaller than the 140 by 120 frame, so 44 points of width and 24 of height remain outside the
 * crop.
 */
const cropSize = { width: 96, height: 96 };

export default function OverlaySection() {
  return (
    <Example title="While it is cut, and after that" horizontal>
      {[false, true].map((isFinal) => (
        <View key={String(isFinal)} style={styles.frame}>
          <Overlay cropSize={cropSize} isFinal={isFinal}>
            <View style={styles.picture} />
          </Overlay>
        </View>
      ))}
    </Example>
  );
}

const styles = StyleSheet.create({
  frame: { width: 140, height: 120 },
  picture: { flex: 1, backgroundColor: '#7A3FA8' },
});
