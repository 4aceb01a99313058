/*
 * Shows sliders driven in three ways: by a shared value, by React state, and by a fixed number.
 * The first can be moved by its button without a render, while the second renders the section at
 * each change to keep the text below it in step.
 */
import { Button, Slider, Text } from '@frontend/design-system-ui-kit-mobile';
import { useState } from 'react';
import { useSharedValue } from 'react-native-reanimated';
import { Example } from '../Example';

/**
 * The directive lets Reanimated run this on the UI thread. A share of 0.25 becomes "25%", and
 * 0.375 is rounded to "38%".
 */
function percent(share: number) {
  'worklet';
  return `${Math.round(share * 100)}%`;
}

export default function SliderSection() {
  const share = useSharedValue(0.25);
  // Starts inside the slider's range of 1 to 12.
  const [months, setMonths] = useState(6);
  return (
    <>
      <Example title="With a label and snap points">
        <Slider
          accessibilityLabel="Share"
          label={percent}
          sharedValue={share}
          snapPoints={[0, 0.25, 0.5, 0.75, 1]}
        />
        <Button emphasis="medium" onPress={() => share.set(0.5)} size="sm" text="Half" />
      </Example>
      <Example title="Large, placed by its owner in whole steps">
        <Slider
          isControlled
          accessibilityLabel="Term"
          max={12}
          min={1}
          onValueChange={setMonths}
          size="large"
          step={1}
          value={months}
        />
        <Text tone="neutral" type="body3">{`Months: ${months}`}</Text>
      </Example>
      <Example title="Tones, and disabled">
        <Slider accessibilityLabel="Take profit" tone="positive" value={0.7} />
        <Slider accessibilityLabel="Stop loss" tone="negative" value={0.2} />
        <Slider disabled accessibilityLabel="Leverage" value={0.4} />
      </Example>
    </>
  );
}
