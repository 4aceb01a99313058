/*
 * Draws one sample series as a line graph in two setups. The first switches between the full
 * series and its tail at the press of a button; the second shares a fixed selection between the
 * graph and its tooltip.
 */
import { Button, LineGraph, Tooltip } from '@frontend/design-system-ui-kit-mobile';
import { useState } from 'react';
import { View } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';
import { Example } from '../Example';
import { week } from '../sampleSeries';

export default function LineGraphSection() {
  const [isDay, setIsDay] = useState(false);
  // Both shared values start in the pressed state at x = 180, so the selection is there without a
  // touch. The graph and the tooltip get the same two objects and so stay in step.
  const selection = { x: useSharedValue(180), isPressedDown: useSharedValue(1) };
  return (
    <>
      <Example title="The dots fade when the span changes">
        <LineGraph data={isDay ? week.slice(-24) : week} height={160} hasDottedGrid animateChange />
        <Button
          text={isDay ? 'Show the week' : 'Show the day'}
          size="sm"
          emphasis="medium"
          onPress={() => setIsDay(!isDay)}
        />
      </Example>
      <Example title="With a selection and its tooltip">
        <View>
          <LineGraph
            data={week}
            height={180}
            insets={{ top: 36, bottom: 12, end: 16 }}
            selection={selection}
          />
          <Tooltip {...selection} left={0} chartWidth={320} text="Thursday" />
        </View>
      </Example>
    </>
  );
}
