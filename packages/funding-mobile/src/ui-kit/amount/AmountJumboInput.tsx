/*
 * Draws the amount as a large figure, with the form's toggle and a line for an error or a hint
 * below. `useAmountField` ties the form's value to `useAmountEditing`, which gives the paste for a
 * long press, and a refused edit shakes the figure.
 */
import { HeroAmount, toHeroParts, useAmountEditing, useShake } from '@frontend/amount-input';
import { useIsScreenShort } from '@frontend/design-system-core';
import { Layout, Text } from '@frontend/design-system-ui-kit-mobile';
import { useAssetFormatter } from '@frontend/formatting-core';
import type { AmountJumboInputProps } from '@frontend/funding-sdk';
import { Pressable } from 'react-native';
import Animated from 'react-native-reanimated';
import { useAmountField } from './useAmountField';

export function AmountJumboInput(props: AmountJumboInputProps) {
  const { value, assetInfo, toggle, info, error } = props;
  // Hooks must run on each render, so a formatter is made even while there is no `assetInfo`.
  const format = useAssetFormatter(assetInfo?.asset ?? '', { decimals: 2 });
  const shake = useShake();
  // The keypad makes a field of its own; the form's `value` is what keeps the two alike.
  const field = useAmountField(props);
  const { pasteFromClipboard } = useAmountEditing({ ...field, onRefused: shake.runFailAnimation });
  return (
    <Layout align="center" gap={useIsScreenShort() ? 1 : 3}>
      <Pressable onLongPress={pasteFromClipboard} tabIndex={-1}>
        <Animated.View style={shake.style}>
          <HeroAmount
            hasCaret
            isEmpty={value === ''}
            parts={toHeroParts(value, format)}
            testID="FundingAmount"
          />
        </Animated.View>
      </Pressable>
      {toggle}
      {/* The line keeps its place, so that the figure doesn't jump with an error. */}
      <Text
        accessibilityRole={error ? 'alert' : undefined}
        textAlign="center"
        tone={error ? 'negative' : 'neutral'}
        type="body2"
      >
        {error || info || ' '}
      </Text>
    </Layout>
  );
}
