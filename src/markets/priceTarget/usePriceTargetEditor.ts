/*
 * Ties the live price, the history, the scale and the line together into the one object that the
 * editor's screen works with. The first known price and the history set the scale, while the live
 * price only moves the current price on it. A target comes in by dragging, typing or stepping, and
 * each way ends in takeChoice, which keeps the price and its source for rendering. The opening
 * price, the choice and the line are set up once, so another pair of assets needs a fresh mount.
 */
import type { AssetChartIntervalKey, ChartedAsset } from '@frontend/asset-stats';
import { useMemo, useState } from 'react';
import { useDerivedValue } from 'react-native-reanimated';
import { useAssetPriceInfo, useAutoConvertFormatter } from '../markets';
import { usePriceChartData } from './chart/usePriceChartData';
import { usePriceTargetChartData } from './chart/usePriceTargetChartData';
import type { TargetSource } from './events';
import { createPriceScale, type Direction } from './line/priceScale';
import { usePriceControls } from './line/usePriceControls';
import { useTargetLine } from './line/useTargetLine';
import { useMirrored } from './useMirrored';
import { usePrecision } from './usePrecision';

/**
 * Gives the scale a height above 0 to divide by until the plot is measured.
 */
const UNMEASURED_HEIGHT = 300;

export interface EditedPair {
  baseAsset: ChartedAsset;
  quoteAsset: ChartedAsset;
  initialValue: string;
}

export type PriceTargetEditor = ReturnType<typeof usePriceTargetEditor>;

/** The first that is known. The scale stands on it, so that no tick moves the plot under a finger. */
function useOpeningPrice(price: number | undefined) {
  const [openingPrice, setOpeningPrice] = useState(price);
  // Setting state while rendering is fine here, since the condition is false as soon as a price is
  // kept.
  if (!openingPrice && price) setOpeningPrice(price);
  return openingPrice;
}

export function usePriceTargetEditor(
  { baseAsset, quoteAsset, initialValue }: EditedPair,
  intervalKey: AssetChartIntervalKey,
) {
  // A price of 0 counts as unknown, like a missing one.
  const livePrice = useAssetPriceInfo(baseAsset, quoteAsset)?.last || undefined;
  const openingPrice = useOpeningPrice(livePrice);
  const precision = usePrecision(quoteAsset, openingPrice);
  const { maxDecimals } = precision;
  const format = useAutoConvertFormatter(quoteAsset, { decimals: maxDecimals });
  const history = usePriceChartData({
    baseAsset,
    quoteAsset,
    intervalKey,
    assetPrice: openingPrice,
    quoteFormatter: format,
    enableDataSampling: true,
  });

  const [plotHeight, setPlotHeight] = useState(0);
  // A covered screen measures as nothing.
  const height = plotHeight || UNMEASURED_HEIGHT;
  // Without a history, both ends fall on the opening price, or on 1 before there is one.
  const low = history.low?.value ?? openingPrice ?? 1;
  const high = history.high?.value ?? openingPrice ?? 1;
  // usePriceControls takes a new scale object for new prices on the plot and places the line
  // again, so it must stay the same object while its inputs do.
  const scale = useMemo(
    () => createPriceScale({ low, high, height, maxDecimals }),
    [low, high, height, maxDecimals],
  );

  const [choice, setChoice] = useState<{ price: string; source?: TargetSource }>({
    price: initialValue,
  });
  /** Nothing while the keypad is closed. */
  const [inputValue, setInputValue] = useState<string>();
  function takeChoice(price: string, source: TargetSource) {
    setChoice({ price, source });
    // Any source but the keypad closes the keypad.
    setInputValue(source === 'keypad' ? price : undefined);
  }

  const line = useTargetLine(initialValue);
  const chart = usePriceTargetChartData(line, history, initialValue !== '');
  const controls = usePriceControls({
    line,
    scale,
    precision,
    price: livePrice,
    animateCurrentPrice: true,
    afterTargetChange: takeChoice,
  });
  const { targetPriceRounded } = controls;
  // Only having a target or not reaches React, so a drag does not render the editor at every move.
  const hasTarget = useMirrored(
    useDerivedValue(() => targetPriceRounded.get() !== ''),
    false,
  );

  // setPrice raises no flag and counts no landing, so afterTargetChange stays silent and the
  // choice is taken here. An empty price, such as steps that would end at 0 or below, changes
  // nothing.
  function choose(price: string, source: TargetSource) {
    if (!price) return;
    controls.setPrice(price);
    takeChoice(price, source);
  }

  return {
    line,
    scale,
    chart,
    controls,
    precision,
    format,
    livePrice,
    isPriced: livePrice !== undefined,
    hasTarget,
    source: choice.source,
    chosenPrice: choice.price,
    spokenTarget: format(choice.price || livePrice),
    inputValue: inputValue ?? '',
    isInputFocused: inputValue !== undefined,
    // Opens with an empty text, which counts as focused, unlike undefined.
    toggleKeypad: () => setInputValue(inputValue === undefined ? '' : undefined),
    type: (price: string) => choose(price, 'keypad'),
    step: (direction: Direction, count = 1) =>
      livePrice && choose(controls.priceAfterSteps(direction, count), 'step'),
    setPlotHeight,
  };
}
