/*
 * Provides a round icon button and a variant that repeats its action while it is held.
 */
import {
  CircleIcon,
  type IconSource,
  Touchable,
  type TouchableProps,
} from '@frontend/design-system-ui-kit-mobile';
import { usePressFromStart } from '@frontend/hooks';
import { useLongPress } from './useLongPress';

type PriceControlButtonProps = TouchableProps & { icon: IconSource; accessibilityLabel: string };

export const PriceControlButton = ({ icon, ...touchable }: PriceControlButtonProps) => (
  <Touchable accessible {...touchable}>
    <CircleIcon emphasis="medium" icon={icon} size="lg" tone="neutral" />
  </Touchable>
);

export function StepButton({
  onStep,
  ...button
}: PriceControlButtonProps & { onStep: () => void }) {
  // The press handlers are spread last, so they win over any of the same name in the button's
  // props. useLongPress returns start before stop, and the spread passes them on in that order.
  return <PriceControlButton {...button} {...usePressFromStart(...useLongPress(onStep))} />;
}
