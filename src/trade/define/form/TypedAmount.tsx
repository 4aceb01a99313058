import {
  type AmountInput,
  HeroAmount,
  toHeroParts,
  useAmount,
  type useShake,
} from '@frontend/amount-input';
import Animated from 'react-native-reanimated';
import { useHeroFormatter } from '../useHeroInputFormattedParts';

interface TypedAmountProps {
  input: AmountInput;
  asset: Parameters<typeof useHeroFormatter>[0];
  shake: ReturnType<typeof useShake>;
}

/** The amount that is being typed, where it has no other side. All that a key renders at once. */
export function TypedAmount({ input, asset, shake }: TypedAmountProps) {
  const text = useAmount(input);
  const format = useHeroFormatter(asset);
  return (
    <Animated.View aria-live="polite" style={shake.style}>
      <HeroAmount
        hasCaret
        isEmpty={text === ''}
        parts={toHeroParts(text, format)}
        testID="TradeAmount"
      />
    </Animated.View>
  );
}
