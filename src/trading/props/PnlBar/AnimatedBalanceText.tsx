/*
 * Shows a running amount as text that changes in steps, not with every frame.
 */
import { Text } from '@frontend/design-system-ui-kit-mobile';
import { useAssetFormatter } from '@frontend/formatting-core';
import { type SharedValue, useDerivedValue } from 'react-native-reanimated';
import { useSharedValueState } from '../../../components/useSharedValueState';

/** As finely as the eye can follow. */
const STEP = 20;

/** An animated amount of dollars. */
export function AnimatedBalanceText({ value }: { value: SharedValue<number> }) {
  const format = useAssetFormatter('USD', { decimals: 0 });
  // Rounds to the nearest step: 10,009 is shown as 10,000 and 10,010 as 10,020.
  const shown = useSharedValueState(useDerivedValue(() => Math.round(value.get() / STEP) * STEP));
  return <Text type="heading3">{format(shown)}</Text>;
}
