/*
 * Stacks the real image over a placeholder in a clipped frame and removes the placeholder once the
 * image has loaded.
 */
import { useState } from 'react';
import { Image, type ImageSourcePropType, type ImageStyle, StyleSheet, View } from 'react-native';

interface AvatarPictureProps {
  source: ImageSourcePropType;
  /**
   * Stays visible after a failed load, since only `onLoad` hides it. `Avatar` passes its fallback
   * picture through here in that case.
   */
  placeholder: ImageSourcePropType | undefined;
  style: ImageStyle;
  onError: () => void;
}

/** A picture with another one in its place until it is there. */
export function AvatarPicture({ source, placeholder, style, onError }: AvatarPictureProps) {
  // Never goes back to false: a new `source` alone doesn't bring the placeholder back, but a new
  // `key` on the component does.
  const [isLoaded, setIsLoaded] = useState(false);
  return (
    <View style={[style, styles.frame]}>
      {placeholder && !isLoaded && <Image source={placeholder} style={styles.picture} />}
      <Image
        source={source}
        style={styles.picture}
        onLoad={() => setIsLoaded(true)}
        onError={onError}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  picture: { position: 'absolute', width: '100%', height: '100%', resizeMode: 'cover' },
});
