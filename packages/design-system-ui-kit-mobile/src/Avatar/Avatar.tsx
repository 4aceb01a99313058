import { type SpacingProps, useSpacingStyle } from '@frontend/design-system-core';
import { useState } from 'react';
import { type ImageSourcePropType, Text, View, type ViewStyle } from 'react-native';
import { touchTargetStyle } from '../primitives';
import { Touchable } from '../Touchable';
import { AvatarPicture } from './AvatarPicture';
import { type AvatarSize, useAvatarStyle } from './useAvatarStyle';

export interface AvatarProps extends SpacingProps {
  size?: AvatarSize;
  /** A diameter in layout points. */
  sizeOverride?: number;
  /** The name or initials; needed without an `image`. */
  text?: string;
  image?: ImageSourcePropType;
  /** Shown until the image is there. */
  placeholder?: ImageSourcePropType;
  /** Shown when the image can't be loaded. */
  fallback?: ImageSourcePropType;
  /** Names the person, so that a recycled row doesn't show the picture of the one before. */
  recyclingKey?: string;
  onPress?: () => void;
  accessibilityLabel?: string;
  testID?: string;
}

// The picture is the round shape.
const aroundImage: ViewStyle = { borderRadius: 0, backgroundColor: 'transparent' };

/** A person's picture or initials. */
export function Avatar(props: AvatarProps) {
  const { spacingStyle, restProps } = useSpacingStyle(props);
  const { size = 'md', sizeOverride, text, image, onPress, testID } = restProps;
  const { avatarStyle, textStyle } = useAvatarStyle(size, sizeOverride);
  const [hasFailed, setHasFailed] = useState(false);
  const accessibilityLabel = restProps.accessibilityLabel ?? text?.trim();
  const style = [avatarStyle, image ? aroundImage : undefined];

  const content = image ? (
    <AvatarPicture
      key={restProps.recyclingKey}
      source={image}
      placeholder={hasFailed ? restProps.fallback : restProps.placeholder}
      onError={() => setHasFailed(true)}
      style={avatarStyle}
    />
  ) : (
    <Text aria-hidden allowFontScaling={false} style={textStyle}>
      {text?.trim().slice(0, 2).toUpperCase()}
    </Text>
  );

  if (!onPress) {
    return (
      <View
        accessibilityRole="image"
        accessibilityLabel={accessibilityLabel}
        testID={testID}
        style={[style, spacingStyle]}
      >
        {content}
      </View>
    );
  }
  return (
    <Touchable
      accessibilityLabel={accessibilityLabel}
      onPress={onPress}
      testID={testID}
      style={touchTargetStyle(spacingStyle, avatarStyle)}
    >
      <View style={style}>{content}</View>
    </Touchable>
  );
}
