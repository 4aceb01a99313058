import type { LayoutChangeEvent } from 'react-native';

type OnLayout = (event: LayoutChangeEvent) => void;

/**
 * A row that has just left a recycling list can still report its size. FlashList throws then, up to
 * its release 2.3.3, though there is nothing to lay out.
 */
export const ignoreGoneRow =
  (onLayout: OnLayout | undefined): OnLayout =>
  (event) => {
    try {
      onLayout?.(event);
    } catch (error) {
      if (!(error instanceof Error && error.message.startsWith('index out of bounds'))) throw error;
    }
  };
