import type { TextProps } from 'react-native';

/** A text that can be pressed is a link, unless it says otherwise. */
export const pressableTextProps = ({
  onPress,
  accessibilityRole = 'link',
}: TextProps): TextProps => (onPress ? { accessibilityRole } : {});
