import { Button, type ButtonProps } from '@frontend/design-system-ui-kit-mobile';
import { type PressedAction, trackPressed } from './tracking';

interface TrackedButtonProps extends ButtonProps {
  event: PressedAction;
  onPress: () => void;
}

/** The main action of a details screen, which is tracked before it acts. */
export const TrackedButton = ({ event, onPress, ...props }: TrackedButtonProps) => (
  <Button
    size="xxl"
    tone="primary"
    {...props}
    onPress={() => {
      trackPressed(event);
      onPress();
    }}
  />
);
