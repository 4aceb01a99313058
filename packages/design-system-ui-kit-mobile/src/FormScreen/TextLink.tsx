import { useIsDense } from '@frontend/design-system-core';
import { Text, type TextProps } from '../Text';
import { Touchable } from '../Touchable';

/** A way out of a form that lines up with its fields. */
export const TextLink = ({
  text,
  textAlign,
  onPress,
}: Pick<TextProps, 'textAlign'> & { text: string; onPress: () => void }) => (
  <Touchable accessibilityRole="button" onPress={onPress}>
    <Text spacingVertical={useIsDense() ? 2 : 4} textAlign={textAlign} tone="brand" type="label2">
      {text}
    </Text>
  </Touchable>
);
