import { useTimedFlag } from '@frontend/hooks';

/** A control that shows for a moment that it was pressed. */
export function useClickFeedback({ onPress }: { onPress?: () => void }) {
  const [isActive, showActive] = useTimedFlag(2000);
  return {
    isActive,
    handlePress() {
      onPress?.();
      showActive();
    },
  };
}
