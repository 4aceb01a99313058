/*
 * Lays out a screen on which one amount is typed, and supplies parts to fill it with. Frame puts
 * the elements it is given into a scrolling area, and the submit button below that area, so that
 * it doesn't scroll away with the rest. The parts hang on the layout as properties, so a screen
 * reaches them through one import. None of them keeps the amount, which comes in as a prop.
 */
import { TypedFigure } from '@frontend/amount-input';
import { ConvertVertical } from '@frontend/design-system-icons';
import {
  BaseDropdownButton,
  Button,
  type ButtonProps,
  Layout,
  type LayoutProps,
  Text,
  type TextProps,
} from '@frontend/design-system-ui-kit-mobile';
import { useAssetFormatter } from '@frontend/formatting-core';
import type { ReactElement } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { getTradeAssetIcon, useAssetName, useGetAssetInfoMap } from '../../../../markets/markets';
import type { HeroInputProps } from './useConnectedInputAndKeyboard';

/** The large figure of the amount being typed. */
export function HeroNumberInput({ amount, style, asset }: HeroInputProps & { asset: string }) {
  const format = useAssetFormatter(asset, { decimals: 2 });
  return <TypedFigure format={format} style={style} testID="FuturesAmount" text={amount} />;
}

/**
 * The caller's props are spread last, so they win over the defaults given here.
 */
export const HelperText = (props: TextProps) => (
  <Text textAlign="center" tone="neutral" type="body2" {...props} />
);

/**
 * Whatever is not named here goes to the Layout around the button, not to the button itself.
 */
interface AssetSelectorProps extends LayoutProps {
  asset?: string;
  assetClass?: string;
  /** In place of the asset's own. */
  name?: string;
  disabled?: boolean;
  onPress: () => void;
  testID?: string;
}

/** Names the asset, and opens the choice of another. */
export function AssetSelectorDropdown({
  asset,
  assetClass = 'currency',
  name,
  disabled,
  onPress,
  testID,
  ...layout
}: AssetSelectorProps) {
  // Only a currency waits for this map; another asset class shows its button while the map is
  // still loading.
  const { isLoading } = useGetAssetInfoMap();
  // A share may have the code of a coin.
  const assetName = useAssetName(asset ? { asset, asset_class: assetClass } : null);
  // A given name wins over the looked-up one, and that one over the bare code, so the button still
  // has something to say when no name is found. With a name given, the asset's icon is dropped, as
  // it might not fit that name. Without an asset, the skeleton stays.
  return (
    <Layout align="center" justify="center" {...layout}>
      <BaseDropdownButton
        disabled={disabled}
        icon={asset && !name ? getTradeAssetIcon(asset, assetClass) : undefined}
        onPress={onPress}
        size="md"
        skeleton={(assetClass === 'currency' && isLoading) || !asset}
        testID={testID}
        value={name ?? assetName ?? asset ?? ''}
      />
    </Layout>
  );
}

export const SUBMIT_BUTTON_TEST_ID = 'Submit button';

export const SubmitButton = (props: ButtonProps) => <Button fullWidth size="lg" {...props} />;

/** Changes what the amount is typed in. */
export const InputSwitchToggle = (props: ButtonProps) => (
  <Button emphasis="none" iconStart={ConvertVertical} size="sm" tone="neutral" {...props} />
);

/**
 * Each place may stay empty; React renders nothing for a missing element, and the layout around it
 * remains.
 */
interface Slots {
  bannerSlot?: ReactElement;
  numberInputSlot?: ReactElement;
  helperTextSlot?: ReactElement;
  inputToggleSlot?: ReactElement;
  submitButtonSlot?: ReactElement;
  sourceAssetSlot?: ReactElement;
}

function Frame(slots: Slots) {
  // Rendered twice below. The copy on the left can't be seen and takes no touches, so a press
  // there does nothing. Both copies are mounted, so a toggle with state or effects of its own
  // would have them twice.
  const { inputToggleSlot: toggle } = slots;
  return (
    <>
      <ScrollView
        alwaysBounceVertical={false}
        contentContainerStyle={styles.content}
        showsVerticalScrollIndicator={false}
        style={styles.frame}
      >
        {slots.bannerSlot}
        <Layout justify="center" style={styles.centre}>
          <Layout align="center" horizontal>
            {/* As wide as the toggle, so that the number stands in the middle. */}
            {toggle && <View style={styles.counterweight}>{toggle}</View>}
            <Layout flex>{slots.numberInputSlot}</Layout>
            {toggle}
          </Layout>
          {slots.sourceAssetSlot}
        </Layout>
        <Layout align="center">{slots.helperTextSlot}</Layout>
      </ScrollView>
      <Layout horizontal>{slots.submitButtonSlot}</Layout>
    </>
  );
}

/** A screen on which one number is typed; the pieces that fill its places come with it. */
export const NumberInputLayout = Object.assign(Frame, {
  NumberInput: HeroNumberInput,
  HelperText,
  SourceAssetSelection: AssetSelectorDropdown,
  SubmitButton,
  InputSwitchToggle,
});

/**
 * Growing content fills the screen when it is short, which leaves room to centre the number, and
 * scrolls when it is taller than the frame.
 */
const styles = StyleSheet.create({
  frame: { flex: 1 },
  content: { flexGrow: 1 },
  centre: { flexGrow: 1 },
  counterweight: { opacity: 0, pointerEvents: 'none' },
});
