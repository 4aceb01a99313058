/*
 * Compares the ways to show progress: a bar, a segmented bar, step dots and a pie.
 */
import {
  ProgressBar,
  ProgressPie,
  SegmentedProgressBar,
  StepIndicator,
} from '@frontend/design-system-ui-kit-mobile';
import { Example } from '../Example';

/**
 * Spread into the bars and pies, which have no visible text to name them.
 */
const named = { accessibilityLabel: 'Progress' };

/**
 * The second bar sets max to 5, so its value of 3 means 60 %; the bars without max use values from
 * 0 to 1. The segmented bars count whole segments instead, such as 3 of 4.
 */
export default function ProgressBarSection() {
  return (
    <>
      <Example title="Sizes and tones">
        <ProgressBar {...named} value={0} />
        <ProgressBar {...named} max={5} value={3} />
        <ProgressBar {...named} size="sm" value={1} />
        <ProgressBar {...named} size="sm" tone="neutral" value={0.3} />
      </Example>
      <Example title="In segments">
        <SegmentedProgressBar {...named} segments={4} value={3} />
        <SegmentedProgressBar {...named} segments={6} size="md" tone="brand" value={2} />
      </Example>
      <Example title="As dots">
        <StepIndicator current={2} total={6} />
      </Example>
      <Example title="As a pie" horizontal>
        {[0, 0.25, 0.6, 1].map((value) => (
          <ProgressPie {...named} key={value} value={value} />
        ))}
      </Example>
    </>
  );
}
