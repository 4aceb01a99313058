import { Text, Touchable } from '@frontend/design-system-ui-kit-mobile';

/** A word that does something, at the end of a bar or of a section's title. */
export const HeaderAction = ({ text, onPress }: { text: string; onPress: () => void }) => (
  <Touchable accessibilityRole="button" hitSlop={12} onPress={onPress}>
    <Text tone="brand" type="label2">
      {text}
    </Text>
  </Touchable>
);
