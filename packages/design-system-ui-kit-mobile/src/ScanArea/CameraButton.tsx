/*
 * Draws a round white button inside a white ring and passes its press on. Only the disc is
 * touchable, not the ring around it.
 */
import { Foundation } from '@frontend/design-system-core';
import { StyleSheet, View } from 'react-native';
import { Touchable } from '../Touchable';
import { useTranslation } from '../texts';

/** The shutter, over a camera's picture. */
export const CameraButton = ({ onPress }: { onPress: () => void }) => {
  const { t } = useTranslation();
  return (
    <View style={styles.ring}>
      <Touchable
        accessibilityLabel={t('designSystem.takePhoto')}
        hitSlop={10}
        onPress={onPress}
        style={styles.disc}
        testID="Take photo"
      />
    </View>
  );
};

const white = Foundation.color.white.pure;

/**
 * The ring's border leaves 60 points inside, so 4 stay free around the disc. With a `hitSlop` of
 * 10 the disc's 52 points answer across 72, the ring's full width.
 */
const styles = StyleSheet.create({
  ring: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 72,
    height: 72,
    borderWidth: 6,
    borderColor: white,
    borderRadius: 46,
  },
  disc: { width: 52, height: 52, borderRadius: 26, backgroundColor: white },
});
