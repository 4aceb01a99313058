/*
 * Shows the typed amount in large figures, with its worth in the other asset below. Figure follows
 * the input by itself, Equivalent takes the converted value from useAmountFeedback, and
 * AmountFigure ties both to the form. A tap on the figure takes the focus back from the price, and
 * a tap on the equivalent toggles the side that is typed.
 */
import {
  type AmountInput,
  HeroAmount,
  toHeroParts,
  useAmount,
  useAmountEditing,
} from '@frontend/amount-input';
import { ConvertVertical } from '@frontend/design-system-icons';
import { Layout, Text, Touchable } from '@frontend/design-system-ui-kit-mobile';
import type { AssetFormatter } from '@frontend/formatting-core';
import { Pressable } from 'react-native';
import Animated from 'react-native-reanimated';
import { accessibilityLabels } from '../../../../components/accessibilityLabels';
import { useAutoConvertFormatter } from '../../../../markets/markets';
import { useAmountFeedback } from '../amountFeedback/AmountFeedback';
import { useTranslation } from '../texts';
import { useHeroFormatter } from '../useHeroInputFormattedParts';
import { assetOn, otherSide } from './trade';
import type { DefineForm } from './useDefineForm';

/** All that a key renders at once. */
function Figure(props: { input: AmountInput; format: AssetFormatter; hasCaret: boolean }) {
  const text = useAmount(props.input);
  return (
    <HeroAmount
      hasCaret={props.hasCaret}
      isEmpty={text === ''}
      parts={toHeroParts(text, props.format)}
      testID="TradeAmount"
    />
  );
}

function Equivalent({ form: { trade, amount } }: { form: DefineForm }) {
  const { t } = useTranslation();
  // While this is undefined, the row shows only the asset's code, without the ≈ sign, and a tap
  // hands undefined to toggleInput.
  const { equivalent } = useAmountFeedback();
  // The side that is not being typed: with the amount on the spend side, this is the received
  // asset, and the reverse after a toggle.
  const asset = assetOn(trade, otherSide(amount.side));
  const format = useAutoConvertFormatter(asset ?? '', { decimals: 'asset', rounding: 'down' });
  // A blank in the same text type holds the row's height until an asset is chosen. The return has
  // to follow the hooks, which is why the formatter above also takes a missing asset.
  if (!asset) return <Text type="body1"> </Text>;
  return (
    <Touchable
      accessibilityHint={t('ACCESSIBILITY.TRADE_DEFINE_VIEW.TOGGLE_HINT', { asset: asset.asset })}
      hitSlop={10}
      onPress={() => amount.toggleInput(equivalent)}
      testID="TradeEquivalent"
    >
      <Layout align="center" gap={2} horizontal>
        <ConvertVertical size="sm" tone="neutral" />
        <Text numberOfLines={1} tone="neutral" type="body1">
          {equivalent === undefined ? asset.asset : `≈ ${format(equivalent)}`}
        </Text>
      </Layout>
    </Touchable>
  );
}

/** The typed amount, and what it is worth on the other side. Holding the figure pastes. */
export function AmountFigure({ form }: { form: DefineForm }) {
  const { trade, amount, schedule, shake } = form;
  const format = useHeroFormatter(assetOn(trade, amount.side));
  // A refused paste runs the animation whose style is applied to the figure below.
  const { pasteFromClipboard } = useAmountEditing({ ...amount, onRefused: shake.runFailAnimation });
  return (
    <Layout align="center" gap={1}>
      <Pressable
        accessibilityRole={schedule.priceFocused ? 'button' : undefined}
        onLongPress={pasteFromClipboard}
        onPress={() => schedule.setPriceFocused(false)}
        tabIndex={schedule.priceFocused ? 0 : -1}
        testID={accessibilityLabels.TradeInput.inputField}
      >
        <Animated.View style={shake.style}>
          <Figure format={format} hasCaret={!schedule.priceFocused} input={amount.input} />
        </Animated.View>
      </Pressable>
      <Equivalent form={form} />
    </Layout>
  );
}
