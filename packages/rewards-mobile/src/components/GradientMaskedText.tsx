/*
 * Lets a gradient show only where `maskElement` is opaque. The content is laid out inside the
 * gradient at zero opacity: unseen, it still gives the gradient its size, and `aria-hidden` keeps
 * it from being read out.
 */
import { GradientView } from '@frontend/design-system-ui-kit-mobile';
import MaskedView from '@react-native-masked-view/masked-view';
import { View } from 'react-native';
import {
  DEFAULT_GRADIENT,
  type GradientMaskedTextProps,
  useGradientBackdrop,
} from './maskedGradient';

/** Fills the shape of an element with a gradient. */
export function GradientMaskedText({
  maskElement,
  contentElement = maskElement,
  gradientProps = DEFAULT_GRADIENT,
}: GradientMaskedTextProps) {
  const backgroundColor = useGradientBackdrop();
  return (
    <MaskedView maskElement={maskElement}>
      <GradientView {...gradientProps} style={{ backgroundColor }}>
        <View aria-hidden style={{ opacity: 0 }}>
          {contentElement}
        </View>
      </GradientView>
    </MaskedView>
  );
}
