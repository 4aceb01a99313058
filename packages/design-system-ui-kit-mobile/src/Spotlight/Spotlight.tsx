import { type ReactNode, useRef, useState } from 'react';
import { View } from 'react-native';
import { Overlay } from '../Overlay';
import { SpotlightLayer, type SpotlightLayerProps } from './SpotlightLayer';

export interface SpotlightProps extends Omit<SpotlightLayerProps, 'anchor'> {
  /** Set it only while the children stand still on the screen in front. */
  visible: boolean;
  children: ReactNode;
}

/** Dims the screen around its children and explains them, until the customer has taken note. */
export function Spotlight({ visible, children, ...props }: SpotlightProps) {
  const anchor = useRef<View>(null);
  const [isLaidOut, setIsLaidOut] = useState(false);
  return (
    <View ref={anchor} collapsable={false} onLayout={() => setIsLaidOut(true)}>
      {children}
      {visible && isLaidOut && (
        <Overlay layer="menu">
          <SpotlightLayer {...props} anchor={anchor} />
        </Overlay>
      )}
    </View>
  );
}
