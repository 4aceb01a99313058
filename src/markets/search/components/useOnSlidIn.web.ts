import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';

/** In a browser a stack tells of no transition: the screen is there with the next frame. */
export function useOnSlidIn(onSlidIn: () => void): void {
  const navigation = useNavigation();
  useFocusEffect(
    useCallback(() => {
      if (navigation.getState()?.type !== 'stack') return undefined;
      const frame = requestAnimationFrame(onSlidIn);
      return () => cancelAnimationFrame(frame);
    }, [navigation, onSlidIn]),
  );
}
