/*
 * Writes amounts as text in the style that a preset, an options object or a chooser function asks
 * for. `presetFor` maps a purpose, a platform and the kind of asset to a preset, and
 * `OPTIONS_OF_PRESET` turns that into options. `formatInFull` looks up the asset, settles the
 * number of decimals by separate rules for fiat and crypto, and leaves the writing to the shared
 * asset formatter. `maskAmounts` wraps a finished formatter and keeps its signature.
 */
import {
  createAssetFormatter,
  createPercentFormatter,
  DEFAULT_OBSCURE_MASK,
  type PercentFormatterOptions,
} from '@frontend/formatting-core/core';
import Decimal from 'decimal.js';
import { AmountFormatPreset as Preset } from '../../constants/amountFormatPreset';
import {
  type FundingPlatform,
  isConsumerOrBixoPlatform,
  isMobilePlatform,
} from '../../constants/platforms';
import type {
  AmountFormat,
  AmountFormatChooser,
  AmountFormatOptions,
  FormatAmountFn,
  FormattedAmount,
  FundingAssetInfo,
  FundingAssetInfoMap,
  FundingSDKConfig,
} from '../../types';
import { normalizeOneFundingAssetName } from '../assetNames';
import { getBig } from '../values';

const SYMBOL = { useShortSymbol: true };
const LONG = { decimalsUsed: 'fundingDecimals' } as const;
const FIXED = { isFixedDecimals: true };

/**
 * Typed as a full record, so a new preset does not compile until it has its options here.
 */
const OPTIONS_OF_PRESET: Record<Preset, AmountFormatOptions> = {
  [Preset['$1.5K | 0.2002 ETH']]: { ...SYMBOL, isCompact: true },
  [Preset['$1,500 | 0.2002 ETH']]: SYMBOL,
  [Preset['$1,500 | 0.2002002 ETH']]: { ...SYMBOL, ...LONG },
  [Preset['1,500 USD | 0.2002 ETH']]: {},
  [Preset['1,500 USD | 0.2002002 ETH']]: LONG,
  [Preset['$1,500.00 | 0.20020 ETH']]: { ...SYMBOL, ...FIXED },
  [Preset['1,500.00 USD | 0.20020 ETH']]: FIXED,
  [Preset['$1,500.00 | 0.2002002000 ETH']]: { ...SYMBOL, ...FIXED, ...LONG },
  [Preset['1,500.00 USD | 0.2002002000 ETH']]: { ...FIXED, ...LONG },
};

/**
 * The order matters: `presetFor` reads index 0 for fiat and 1 for crypto.
 */
type Presets = [fiat: Preset, crypto: Preset];

const WITH_CODE: Presets = [Preset['1,500 USD | 0.2002 ETH'], Preset['1,500 USD | 0.2002 ETH']];

const EXACT_WITH_CODE = Preset['1,500 USD | 0.2002002 ETH'];

/**
 * For each purpose, `when` tests the platform and picks between the pairs `use` and `otherwise`.
 * `satisfies` checks the shape yet keeps the literal keys, from which `presetFor` takes its type
 * of `purpose`.
 */
const PRESETS_BY_PURPOSE = {
  // Short, since it rounds down: whoever stays below it is accepted.
  maximumTag: {
    when: isMobilePlatform,
    use: [Preset['$1.5K | 0.2002 ETH'], EXACT_WITH_CODE],
    otherwise: [WITH_CODE[0], EXACT_WITH_CODE],
  },
  minimumTag: {
    when: isMobilePlatform,
    use: [Preset['$1,500 | 0.2002 ETH'], EXACT_WITH_CODE],
    otherwise: [WITH_CODE[0], EXACT_WITH_CODE],
  },
  feeTag: {
    when: isMobilePlatform,
    use: [Preset['$1,500 | 0.2002 ETH'], WITH_CODE[1]],
    otherwise: WITH_CODE,
  },
  common: {
    when: isConsumerOrBixoPlatform,
    use: [Preset['$1,500.00 | 0.20020 ETH'], Preset['$1,500 | 0.2002 ETH']],
    otherwise: [Preset['1,500.00 USD | 0.20020 ETH'], Preset['1,500 USD | 0.2002 ETH']],
  },
  infoAmount: {
    when: isConsumerOrBixoPlatform,
    use: [Preset['$1,500.00 | 0.2002002000 ETH'], Preset['$1,500 | 0.2002002 ETH']],
    otherwise: [Preset['1,500.00 USD | 0.2002002000 ETH'], Preset['1,500 USD | 0.2002002 ETH']],
  },
} satisfies Record<
  string,
  { when: (platform: FundingPlatform) => boolean; use: Presets; otherwise: Presets }
>;

export function presetFor(
  purpose: keyof typeof PRESETS_BY_PURPOSE,
  platform: FundingPlatform,
  isFiat: boolean,
): Preset {
  const { when, use, otherwise } = PRESETS_BY_PURPOSE[purpose];
  return (when(platform) ? use : otherwise)[isFiat ? 0 : 1];
}

export const commonFormatter: AmountFormatChooser = ({ isFiat }, { platform }) =>
  presetFor('common', platform, isFiat);

const FIAT_PLACES = 2;
const UNKNOWN_ASSET_PLACES = 8;
const LEAST_SIGNIFICANT_DIGITS = 3;

/** Cents are written in full or not at all. */
function getFiatPlaces(
  value: Decimal,
  info: FundingAssetInfo,
  { isFixedDecimals }: AmountFormatOptions,
) {
  // The whole-number test runs on the rounded value: 1499.999 becomes 1500.00 and so gets no
  // decimals, while 0.5 gets two and reads "0.50".
  const places = Math.min(FIAT_PLACES, info.fundingDecimals);
  return isFixedDecimals || !value.toDecimalPlaces(places).isInteger() ? places : 0;
}

/** The short precision gives way for a tiny amount, such as a fee, which must not read as zero. */
function getCryptoPlaces(
  value: Decimal,
  info: FundingAssetInfo | undefined,
  options: AmountFormatOptions,
) {
  // `long` is the ceiling for every branch below, also where `display_decimals` is larger.
  const long = info?.fundingDecimals ?? UNKNOWN_ASSET_PLACES;
  const places =
    options.decimalsUsed === 'fundingDecimals'
      ? long
      : Math.min(long, info?.display_decimals ?? long);
  // Leaves room for three significant digits: 0.000015 has the exponent -5, so 2 + 5 = 7 places
  // are allowed, or `long` if that is fewer.
  const most = Math.min(long, Math.max(places, LEAST_SIGNIFICANT_DIGITS - 1 - value.e));
  // Only values below 1 get the wider limit. Counting the decimals after rounding drops trailing
  // zeros, so 0.000015 needs 6 of its 7 places, and zero needs none.
  const needed = value.toDecimalPlaces(value.abs().lt(1) ? most : places).decimalPlaces();
  // Padding needs `info`, since for an unknown asset the 8 places are a mere ceiling: 12.5 stays
  // "12.5" instead of gaining seven zeros.
  return options.isFixedDecimals && info ? Math.max(places, needed) : needed;
}

/** To one decimal of its thousands, millions and so on; down, so that no limit promises too much. */
const roundForCompact = (value: Decimal) =>
  value.toNearest(new Decimal(10).pow(value.e - (value.e % 3) - 1), Decimal.ROUND_DOWN);

/**
 * Numbers may follow another locale than the texts; `formatInFull` still passes `locale` on as the
 * language.
 */
const getNumberLocale = ({
  localeForNumbersFormat,
  locale,
}: Pick<FundingSDKConfig, 'locale' | 'localeForNumbersFormat'>): string =>
  localeForNumbersFormat ?? locale;

/** Writes 1.5 as "1.5%", or as "1,5 %". */
export const formatPercentage = (
  value: number,
  sdkConfig: Pick<FundingSDKConfig, 'locale' | 'localeForNumbersFormat'>,
  decimals?: PercentFormatterOptions['decimals'],
): string =>
  createPercentFormatter(getNumberLocale(sdkConfig), { decimals })(
    new Decimal(value).div(100).toFixed(),
  );

/** The private store's `formatAmountFn`. */
export function createFormatAmountFn({
  assetInfoMap,
  sdkConfig,
}: {
  assetInfoMap: FundingAssetInfoMap | undefined;
  sdkConfig: FundingSDKConfig;
}): FormatAmountFn {
  // A chooser function needs to know whether the asset is fiat. Without `info` it is not called,
  // and the empty options apply: short precision, no padding, no symbol.
  function toOptions(
    format: AmountFormat,
    info: FundingAssetInfo | undefined,
  ): AmountFormatOptions {
    if (typeof format === 'object') return format;
    if (typeof format === 'number') return OPTIONS_OF_PRESET[format];
    return info
      ? OPTIONS_OF_PRESET[format({ isFiat: info.isFiat, models: { assetInfo: info } }, sdkConfig)]
      : {};
  }

  function formatInFull(
    amount: number | string,
    asset: string,
    format: AmountFormat,
  ): FormattedAmount {
    // The map is searched by the asset as the caller wrote it; the normalized name serves only for
    // display.
    const info = assetInfoMap?.get(asset);
    const options = toOptions(format, info);
    const name = normalizeOneFundingAssetName(asset);
    const value = getBig(amount);
    // Compact form is for fiat from 1,000 upwards, by absolute value. So 999.5 keeps its cents,
    // and a crypto amount is never shortened to thousands, even with a compact preset.
    const isCompact = Boolean(options.isCompact && info?.isFiat && value?.abs().gte(1000));

    const write = (noCurrencyCode: boolean) =>
      createAssetFormatter(name, undefined, getNumberLocale(sdkConfig), {
        noCurrencyCode,
        decimals:
          value &&
          (info?.isFiat
            ? getFiatPlaces(value, info, options)
            : getCryptoPlaces(value, info, options)),
        notation: isCompact ? 'compact' : undefined,
        language: sdkConfig.locale,
      })(value && isCompact ? roundForCompact(value) : value);

    // Also the base of the second text: except for fiat with a short symbol, the asset's name is
    // simply put after it. A symbol's place depends on the locale, so that case is written anew.
    const formattedAmount = write(true);
    return {
      formattedAmount,
      formattedAmountWithAsset:
        info?.isFiat && options.useShortSymbol ? write(false) : `${formattedAmount} ${name}`,
    };
  }

  // The cast is needed because the result's type depends on `output`: an object for 'full', a
  // string otherwise.
  return ((amount, asset, format, output) => {
    const full = formatInFull(amount, asset, format);
    return output === 'full' ? full : full.formattedAmountWithAsset;
  }) as FormatAmountFn;
}

/** Tells no amount, nor by its length how large it is. */
export const maskAmounts = (formatAmountFn: FormatAmountFn): FormatAmountFn =>
  ((_amount, asset, format, output) => {
    // Formats 1 in place of the real amount, which is never read. In "1 USD" the "1" then gives
    // way to the mask while the code stays where the format puts it.
    const one = formatAmountFn(1, asset, format, 'full');
    const formattedAmountWithAsset = one.formattedAmountWithAsset.replace(
      one.formattedAmount,
      DEFAULT_OBSCURE_MASK,
    );
    return output === 'full'
      ? { formattedAmount: DEFAULT_OBSCURE_MASK, formattedAmountWithAsset }
      : formattedAmountWithAsset;
  }) as FormatAmountFn;
