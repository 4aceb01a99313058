import { Foundation } from '@frontend/design-system-core';
import type { Ref } from 'react';
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';

/** Behind a video: black, with the still `source` until the first frame is there. */
export const VideoBackground = ({
  source,
  ref,
}: {
  source?: ImageSourcePropType;
  ref?: Ref<View>;
}) => (
  <View ref={ref} style={[StyleSheet.absoluteFill, styles.black]}>
    {source && <Image aria-hidden resizeMode="contain" source={source} style={styles.still} />}
  </View>
);

const styles = StyleSheet.create({
  black: { backgroundColor: Foundation.color.black.pure },
  still: { width: '100%', height: '100%' },
});
