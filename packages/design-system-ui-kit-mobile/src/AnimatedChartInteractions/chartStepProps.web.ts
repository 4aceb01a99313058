/*
 * Makes the chart focusable on the web and turns key presses into steps, each of which is then
 * selected.
 */
import type { KeyboardEvent } from 'react';
import type { ViewProps } from 'react-native';
import type { ChartStep, ChartStepHandlers } from './chartSteps';

const stepOfKey = (key: string, isRTL: boolean): ChartStep | undefined => {
  // Left and right follow the screen, so they swap from right to left; up and down follow time.
  const steps: Record<string, ChartStep> = {
    ArrowLeft: isRTL ? 'later' : 'earlier',
    ArrowRight: isRTL ? 'earlier' : 'later',
    ArrowDown: 'earlier',
    ArrowUp: 'later',
    Home: 'oldest',
    End: 'newest',
  };
  return steps[key];
};

/** The arrow keys move the selection while the chart has the focus. */
export function chartStepProps({ isRTL, onStep, select, deselect }: ChartStepHandlers): ViewProps {
  const keyboardProps = {
    tabIndex: 0 as const,
    onBlur: deselect,
    onKeyDown: (event: KeyboardEvent) => {
      if (event.key === 'Escape') deselect();
      const step = stepOfKey(event.key, isRTL);
      if (!step) return;
      // Keeps the arrows, Home and End from scrolling the page.
      event.preventDefault();
      select(onStep(step));
    },
  };
  return keyboardProps;
}
