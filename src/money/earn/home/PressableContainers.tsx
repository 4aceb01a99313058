/*
 * Two pressable wrappers that give their content the same press effect, one for the figures of the
 * summary and one for the opportunity cards. Both stretch to fill the room they get.
 */
import { Foundation } from '@frontend/design-system-core';
import {
  Container,
  getBoxShadowStyle,
  Touchable,
  useContainerShadow,
} from '@frontend/design-system-ui-kit-mobile';
import type { ReactNode } from 'react';
import { StyleSheet } from 'react-native';

/**
 * Shared, so that both wrappers feel alike: no fading, only shrinking, by which a card 200 wide
 * becomes 190.
 */
const PRESSED = { activeOpacity: 1, activeScale: 0.95 };

interface EarnHeaderContainerWrapperProps {
  children: ReactNode;
  onPress: () => void;
}

/** One of the figures below the total, which a press explains. */
export const EarnHeaderContainerWrapper = ({
  children,
  onPress,
}: EarnHeaderContainerWrapperProps) => (
  <Touchable {...PRESSED} accessibilityRole="button" onPress={onPress} style={styles.flex}>
    <Container>{children}</Container>
  </Touchable>
);

interface OpportunityCardWrapperProps extends EarnHeaderContainerWrapperProps {
  isDisabled?: boolean;
}

/**
 * The shadow comes from a hook and so is added on render, apart from the fixed styles. A disabled
 * card both ignores presses and tells screen readers so.
 */
export function OpportunityCardWrapper({
  children,
  isDisabled = false,
  onPress,
}: OpportunityCardWrapperProps) {
  const shadow = getBoxShadowStyle(useContainerShadow({ elevation: '2' }));
  return (
    <Touchable
      {...PRESSED}
      accessibilityRole="button"
      accessibilityState={{ disabled: isDisabled }}
      disabled={isDisabled}
      onPress={onPress}
      style={[styles.card, shadow]}
    >
      {children}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  card: { flex: 1, justifyContent: 'space-between', borderRadius: Foundation.borderRadius[7] },
  flex: { flex: 1 },
});
