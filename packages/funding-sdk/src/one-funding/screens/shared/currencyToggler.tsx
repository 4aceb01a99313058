/*
 * Lets a group of info rows switch between an asset and a second currency.
 * `useSecondaryCurrencyToggler` holds the choice, the hook built on it adds a component with the
 * button above the rows, and the display currency hook supplies the second currency and its rate.
 * Pressing the button flips the state, which changes `assetToShow` and the button's label; the
 * rows themselves arrive as props from the caller.
 */
import { isPay, isPro, useIsDense } from '@frontend/design-system-core';
import { Trade } from '@frontend/design-system-icons';
import { useState } from 'react';
import type { InputSwitchToggleProps, SDKGroupedInfoItemsProps } from '../../../core/kit';
import { normalizeOneFundingAssetName } from '../../../core/utils';
import { useOneFundingDepComponents } from '../../context';
import { useTranslation } from './amountTexts';
import { useAssetRateInDisplayCurrency } from './useAssetRateInDisplayCurrency';
import { useStableComponent } from './useStableComponent';

/**
 * Callers can override the look, but `text` follows the spread so that the prefix is kept.
 */
export function CurrencyTogglerComponentBase({
  textPrefix,
  text,
  ...props
}: InputSwitchToggleProps & { textPrefix?: string }) {
  const { InputSwitchToggle } = useOneFundingDepComponents();
  const isDense = useIsDense();
  return (
    <InputSwitchToggle
      emphasis="none"
      iconStart={Trade}
      size={isDense ? 'sm' : isPro ? 'md' : 'lg'}
      tone={isPay ? 'neutral' : 'brand'}
      {...props}
      text={textPrefix ? `${textPrefix} ${text}` : text}
    />
  );
}

interface CurrencyTogglerProps {
  originalAsset?: string;
  secondaryCurrency?: string;
  shouldUseSecondaryCurrency: boolean;
  onToggle: () => void;
}

export function CurrencyTogglerComponent(props: CurrencyTogglerProps) {
  const { t } = useTranslation();
  // The label names the currency a press leads to, not the one on show: with BTC and USD it offers
  // USD first, then BTC.
  const asset = props.shouldUseSecondaryCurrency ? props.originalAsset : props.secondaryCurrency;
  return (
    <CurrencyTogglerComponentBase
      onPress={props.onToggle}
      text={t('OneFunding.ShowInAsset', { asset: asset ?? '' })}
    />
  );
}

/**
 * Starts with the asset itself. The choice is local state, so it is lost on unmounting, and each
 * caller has its own.
 */
export function useSecondaryCurrencyToggler(asset?: string, secondaryCurrency?: string) {
  const [shouldUseSecondaryCurrency, setShouldUse] = useState(false);
  return {
    assetToShow: shouldUseSecondaryCurrency ? secondaryCurrency : asset,
    assetToToggleTo: shouldUseSecondaryCurrency ? asset : secondaryCurrency,
    shouldUseSecondaryCurrency,
    // Flips the current state rather than a captured value, so two quick presses cancel out.
    handleToggleSecondaryCurrency: () => setShouldUse((current) => !current),
    secondaryCurrency,
  };
}

/** It only chooses `assetToShow`: the caller converts the rows. */
export function useSecondaryCurrencyTogglerWithSDKGroupedInfoItemsComponent(
  asset: string | undefined,
  secondaryCurrency: string | undefined,
  canToggle: boolean,
) {
  const { Layout, SDKGroupedInfoItems } = useOneFundingDepComponents();
  const { shouldUseSecondaryCurrency, assetToShow, handleToggleSecondaryCurrency } =
    useSecondaryCurrencyToggler(asset, secondaryCurrency);
  // A component created during render would be a new type each time, and React would remount the
  // rows; hence the wrapper. The button appears only if toggling is allowed and both currencies
  // are known and differ.
  const SDKGroupedInfoItemsWithSecondaryCurrencyToggler = useStableComponent(
    (props: SDKGroupedInfoItemsProps) => (
      <Layout gap={1}>
        {canToggle && asset && secondaryCurrency && asset !== secondaryCurrency ? (
          <Layout horizontal justify="end">
            <CurrencyTogglerComponent
              onToggle={handleToggleSecondaryCurrency}
              originalAsset={normalizeOneFundingAssetName(asset)}
              secondaryCurrency={normalizeOneFundingAssetName(secondaryCurrency)}
              shouldUseSecondaryCurrency={shouldUseSecondaryCurrency}
            />
          </Layout>
        ) : null}
        <SDKGroupedInfoItems {...props} />
      </Layout>
    ),
  );
  return {
    shouldUseSecondaryCurrency,
    assetToShow,
    SDKGroupedInfoItemsWithSecondaryCurrencyToggler,
  };
}

export function useDisplayCurrencyTogglerWithSDKGroupedInfoItemsComponent(
  asset: string | undefined,
  assetClass?: string,
) {
  const rate = useAssetRateInDisplayCurrency(asset, assetClass);
  // No toggle until both the display currency and its rate are there, since the caller couldn't
  // convert the rows without them.
  const toggler = useSecondaryCurrencyTogglerWithSDKGroupedInfoItemsComponent(
    asset,
    rate.displayCurrency,
    Boolean(rate.displayCurrency && rate.assetRateInDisplayCurrency),
  );
  // Passes on the rate with the choice, so the caller can convert, and renames "secondary" to
  // "display" for its users.
  return {
    ...rate,
    shouldUseDisplayCurrency: toggler.shouldUseSecondaryCurrency,
    assetToShow: toggler.assetToShow,
    SDKGroupedInfoItemsWithDisplayCurrencyToggler:
      toggler.SDKGroupedInfoItemsWithSecondaryCurrencyToggler,
  };
}
