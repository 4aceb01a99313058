/*
 * Draws a rounded row with a search icon and a line of text that takes no input itself and just
 * reports the press.
 */
import { Foundation, readColor, useTheme } from '@frontend/design-system-core';
import { Search } from '@frontend/design-system-icons';
import { Text, Touchable } from '@frontend/design-system-ui-kit-mobile';
import { StyleSheet } from 'react-native';

interface SearchButtonProps {
  onPress: () => void;
  text: string;
  disabled?: boolean;
}

/** Looks like the field that it opens. */
export const SearchButton = ({ onPress, text, disabled }: SearchButtonProps) => (
  <Touchable
    disabled={disabled}
    onPress={onPress}
    style={[styles.pill, { backgroundColor: readColor('BG', useTheme(), 'card-bg') }]}
  >
    <Search size="sm" tone="dimmed" />
    <Text numberOfLines={1} tone="neutral" type="body2">
      {text}
    </Text>
  </Touchable>
);

/**
 * The height is fixed, which is why the text is held to one line. The background is missing here
 * because it depends on the theme and has to be read while rendering.
 */
const styles = StyleSheet.create({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 40,
    gap: Foundation.spacing[3],
    paddingHorizontal: Foundation.spacing[4],
    borderRadius: Foundation.borderRadius[5],
  },
});
