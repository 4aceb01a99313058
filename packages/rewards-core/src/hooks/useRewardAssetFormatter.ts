import {
  type AssetFormatter,
  type AssetFormatterOptions,
  createAssetFormatter,
  getCommonAssetName,
  useAssets,
  useFormattingSettings,
} from '@frontend/formatting-core';
import { useCallback, useRef, useState } from 'react';

const OPTION_NAMES = [
  'decimals',
  'obscureMask',
  'fallback',
  'noCurrencyCode',
  'notation',
  'rounding',
  'sign',
] as const satisfies readonly (keyof AssetFormatterOptions)[];

/**
 * For lists of amounts in many assets, where a hook for each asset won't do. The function stays the
 * same and follows the settings; each formatter, and each text, is made once.
 */
export function useRewardAssetFormatter() {
  // The compiler takes no hook that writes a reference while it renders.
  'use no memo';
  const { numberFormat } = useFormattingSettings();
  const { assets } = useAssets();
  const latest = useRef({ numberFormat, assets });
  latest.current = { numberFormat, assets };
  const [formatters] = useState(() => new Map<string, AssetFormatter>());
  const [texts] = useState(() => new Map<string, string>());

  return useCallback(
    (
      asset: string,
      amount: number | string,
      options: AssetFormatterOptions = { decimals: 'exact' },
    ): string => {
      const settings = latest.current;
      const info = settings.assets[getCommonAssetName(asset)];
      const values = OPTION_NAMES.map((name) => options[name]);
      const key = JSON.stringify([asset, info?.asset ?? '$$', settings.numberFormat, values]);
      const formatter =
        formatters.get(key) ?? createAssetFormatter(asset, info, settings.numberFormat, options);
      formatters.set(key, formatter);
      const textKey = `${key} ${amount}`;
      const text = texts.get(textKey) ?? formatter(amount);
      texts.set(textKey, text);
      return text;
    },
    [formatters, texts],
  );
}
