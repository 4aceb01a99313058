import { useTimedFlag } from '@frontend/hooks';

/** Shows for a while that a press did what it should: nothing where `onPress` gives false. */
export function useClickFeedback({ onPress }: { onPress?: () => Promise<boolean> }) {
  const [isActive, showActive] = useTimedFlag(2000);
  return {
    isActive,
    async handlePress() {
      if ((await onPress?.()) !== false) showActive();
    },
  };
}
