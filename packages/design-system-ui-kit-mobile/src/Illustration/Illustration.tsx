import { useIsDarkTheme, useIsDense } from '@frontend/design-system-core';
import type {
  IllustrationImage,
  IllustrationSource,
} from '@frontend/design-system-mobile-illustrations';
import { isValidElement } from 'react';
import { Image, type ImageStyle, type StyleProp, View, type ViewStyle } from 'react-native';

/** What a view and an image have in common. */
type PictureStyle = Omit<ViewStyle, 'overflow'> & Pick<ImageStyle, 'overflow'>;

/** An illustration's image of either kind; it says nothing that the texts beside it don't. */
export function IllustrationPicture({
  image,
  style,
}: {
  image: IllustrationImage;
  style?: StyleProp<PictureStyle>;
}) {
  if (isValidElement(image)) {
    return (
      <View aria-hidden style={style}>
        {image}
      </View>
    );
  }
  return <Image aria-hidden source={image} resizeMode="contain" style={style} />;
}

export interface IllustrationProps {
  source: IllustrationSource;
  /** In layout points. With one of the two, the other follows from the picture's shape. */
  width?: number;
  height?: number;
  style?: StyleProp<PictureStyle>;
}

/** In a low window, what the words say comes first. */
const DENSE_HEIGHT = 96;

export function Illustration({ source, width, height, style }: IllustrationProps) {
  const { aspectRatio, light, dark } = source;
  const ownHeight = height ?? (width && width / aspectRatio);
  const isTooHigh = useIsDense() && ownHeight !== undefined && ownHeight > DENSE_HEIGHT;
  return (
    <IllustrationPicture
      image={useIsDarkTheme() ? dark : light}
      style={[{ aspectRatio }, isTooHigh ? { height: DENSE_HEIGHT } : { width, height }, style]}
    />
  );
}
