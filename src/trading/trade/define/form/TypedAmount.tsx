import { type AmountInput, TypedFigure, useAmount, type useShake } from '@frontend/amount-input';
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
  return <TypedFigure format={format} style={shake.style} testID="TradeAmount" text={text} />;
}
