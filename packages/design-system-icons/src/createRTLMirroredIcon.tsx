import {
  createComponentWithFoundation,
  getFoundationalComponent,
  type IconComponent,
  isRightToLeft,
} from '@frontend/design-system-core';
import type { ComponentType } from 'react';
import { StyleSheet, View } from 'react-native';

const styles = StyleSheet.create({
  plain: { alignSelf: 'flex-start' },
  mirrored: { alignSelf: 'flex-start', transform: [{ scaleX: -1 }] },
});

function mirror<Props extends object>(Component: ComponentType<Props>) {
  return function MirroredIcon(props: Props) {
    // The compiler would keep the first answer, but the direction may change between renders.
    'use no memo';
    return (
      // The outer view stands where the parent puts any icon, such as in the middle of a circle.
      <View>
        <View style={isRightToLeft() ? styles.mirrored : styles.plain}>
          <Component {...props} />
        </View>
      </View>
    );
  };
}

/** An icon that is flipped from left to right while the app reads from right to left. */
export const createRTLMirroredIcon = (Component: IconComponent): IconComponent =>
  createComponentWithFoundation(mirror(Component), mirror(getFoundationalComponent(Component)));
