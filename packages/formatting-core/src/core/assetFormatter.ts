import { getCommonAssetName } from './assetNames';
import { type AssetDecimals, type FormattableAsset, isFiat, nameOf } from './assets';
import {
  type FormattableValue,
  parseDecimal,
  type Rounding,
  toDecimalText,
  toPlainText,
} from './decimalText';
import { DEFAULT_FALLBACK, shouldFallback } from './fallback';
import { localeOf } from './numberFormat';
import {
  getCodeAffixes,
  getCurrencyAffixes,
  getNumberAffixes,
  type NumberPart,
} from './numberPattern';
import { createDecimalFormatter, type SignDisplay, type SmallNumber } from './numberStyle';
import { limitSignificantDigits } from './significantDigits';

export interface AssetFormatter {
  (value: FormattableValue): string;
  toParts(value: FormattableValue): NumberPart[];
  asset: string;
  /** The amount with a mask in place of its digits. */
  obscure(value: FormattableValue): string;
}

export interface AssetFormatterOptions {
  /**
   * Which of the asset's numbers of places is the most to show, or the exact number. Without it the
   * display places hold, except that tiny amounts get the places they need. "price" gives each
   * price the digits that it needs: see `usePriceFormatter`. "exact" is for what is promised or
   * asked for: $500 has no cents, but $4.68 is not $5, nor 0.0005 BTC 0 BTC. "none" rounds, and is
   * for sums of which the cents say nothing.
   */
  decimals?: 'asset' | 'display' | 'funding' | 'rate' | 'none' | 'price' | 'exact' | number;
  sign?: SignDisplay;
  smallNumber?: Exclude<SmallNumber, 'truncate'>;
  rounding?: Rounding;
  notation?: 'compact';
  noCurrencyCode?: boolean;
  fallback?: string;
  obscureMask?: string;
  language?: string;
}

type Decimals = AssetFormatterOptions['decimals'];

export const DEFAULT_OBSCURE_MASK = '••••';

const WITHOUT_DECIMALS = new Set(['CLP', 'JPY', 'KRW', 'VND']);
const UNKNOWN_ASSET_PLACES = 8;

const FIELDS = {
  asset: 'decimals',
  display: 'display_decimals',
  funding: 'funding_decimals',
  rate: 'rate_decimals',
} as const;

function placesOf(asset: FormattableAsset, info: AssetDecimals | undefined, decimals: Decimals) {
  if (typeof decimals === 'number') return decimals;
  if (decimals === 'none') return 0;
  const places =
    info?.[FIELDS[decimals && decimals in FIELDS ? (decimals as keyof typeof FIELDS) : 'display']];
  if (typeof places === 'number') return places;
  if (!isFiat(asset)) return UNKNOWN_ASSET_PLACES;
  return WITHOUT_DECIMALS.has(nameOf(asset)) ? 0 : 2;
}

const CENTS = 2;
const DIGITS_OF_CHEAP = 4;

/**
 * The places that all prices of about this size get where they change or stand in a column: a live
 * price, a chart's axis. In whole cents, a cheap coin or an exchange rate would never seem to move.
 */
export function getPricePlaces(
  price: number,
  asset: FormattableAsset,
  info?: AssetDecimals,
  /** Of what is priced: of an exchange rate, the fourth decimal matters too. */
  subclass?: string,
): number {
  const isExchangeRate = subclass === 'fiat' || subclass === 'stable_coin';
  const displayPlaces = placesOf(asset, info, 'display');
  const size = Math.abs(price);
  const areCentsEnough = displayPlaces >= CENTS && size >= (isExchangeRate ? 10 : 1);
  if (!size || !Number.isFinite(size) || areCentsEnough) return displayPlaces;
  const digits = DIGITS_OF_CHEAP + (isExchangeRate ? 1 : 0);
  return Math.max(displayPlaces, digits - 1 - Math.floor(Math.log10(size)));
}

export function createAssetFormatterInternalObscure(
  formatter: Pick<AssetFormatter, 'toParts'> & ((value: FormattableValue) => string),
  mask: string,
) {
  const aroundDigits = new Set(['currency', 'plusSign', 'minusSign', 'percentSign']);

  return (value: FormattableValue): string => {
    if (shouldFallback(value)) return formatter(value);
    // One stands for every amount, so that not even the length of the text tells its size.
    const one = Number(value) < 0 ? -1 : 1;
    const digits = formatter
      .toParts(one)
      .map((part) => (aroundDigits.has(part.type) ? '' : part.value))
      .join('')
      .trim();
    return formatter(one).replace(digits, () => mask);
  };
}

export function createAssetFormatterInternalFallback(
  asset: FormattableAsset,
  fallback = DEFAULT_FALLBACK,
): AssetFormatter {
  return Object.assign(() => fallback, {
    toParts: (): NumberPart[] => [{ type: 'literal', value: fallback }],
    asset: getCommonAssetName(nameOf(asset)),
    obscure: () => fallback,
  });
}

function createExactFormatter(create: (decimals: 'none' | undefined) => AssetFormatter) {
  const whole = create('none');
  const broken = create(undefined);
  const formatterFor = (value: FormattableValue) =>
    parseDecimal(value)?.isInteger() ? whole : broken;
  return Object.assign((value: FormattableValue) => formatterFor(value)(value), {
    toParts: (value: FormattableValue) => formatterFor(value).toParts(value),
    asset: whole.asset,
    obscure: whole.obscure,
  });
}

export function createAssetFormatterInternal(
  asset: FormattableAsset,
  info: AssetDecimals | undefined,
  numberFormat: string,
  options: AssetFormatterOptions,
): AssetFormatter {
  const { decimals, fallback = DEFAULT_FALLBACK, obscureMask = DEFAULT_OBSCURE_MASK } = options;
  if (decimals === 'exact') {
    return createExactFormatter((digits) =>
      createAssetFormatterInternal(asset, info, numberFormat, { ...options, decimals: digits }),
    );
  }
  const locale = localeOf(numberFormat);
  const name = getCommonAssetName(nameOf(asset));
  const isPrice = decimals === 'price';
  const displayPlaces = placesOf(asset, info, 'display');
  const maximumPlaces = isPrice ? Number.POSITIVE_INFINITY : placesOf(asset, info, decimals);
  const read = (value: FormattableValue) =>
    toDecimalText(
      isPrice ? limitSignificantDigits(toPlainText(value) ?? '', displayPlaces) : value,
    );

  const affixesOf = () => {
    if (options.noCurrencyCode || name === '') return getNumberAffixes(locale);
    return isFiat(asset) ? getCurrencyAffixes(locale, name) : getCodeAffixes(locale, name);
  };
  const { format, toParts } = createDecimalFormatter({
    locale,
    affixes: affixesOf(),
    minimumPlaces:
      typeof decimals === 'number' ? decimals : Math.min(2, maximumPlaces, displayPlaces),
    maximumPlaces,
    rounding: options.rounding,
    sign: options.sign,
    // Money is told in cents, however little it is.
    smallNumber:
      options.smallNumber ??
      (decimals === undefined && !isFiat(asset) ? 'significantDigits' : undefined),
    compactIn: options.notation && (options.language ?? locale),
  });

  const formatter = Object.assign(
    (value: FormattableValue) => {
      const decimal = read(value);
      return decimal ? format(decimal) : fallback;
    },
    {
      toParts: (value: FormattableValue): NumberPart[] => {
        const decimal = read(value);
        return decimal ? toParts(decimal) : [{ type: 'literal', value: fallback }];
      },
      asset: name,
    },
  );
  return Object.assign(formatter, {
    obscure: createAssetFormatterInternalObscure(formatter, obscureMask),
  });
}

export function createAssetFormatter(
  asset: FormattableAsset | null | undefined,
  info: AssetDecimals | undefined,
  numberFormat: string,
  options: AssetFormatterOptions = {},
): AssetFormatter {
  return asset === null || asset === undefined
    ? createAssetFormatterInternalFallback('', options.fallback)
    : createAssetFormatterInternal(asset, info, numberFormat, options);
}

/** Instant trades give an asset one number of places, whatever the amount is for. */
export function createPtlAssetFormatter(
  asset: FormattableAsset | null | undefined,
  info: Pick<AssetDecimals, 'decimals'> | undefined,
  numberFormat: string,
  options?: AssetFormatterOptions,
): AssetFormatter {
  const places = info?.decimals;
  const decimals: AssetDecimals | undefined = info && {
    decimals: places,
    display_decimals: places,
    funding_decimals: places,
    rate_decimals: places,
  };
  return createAssetFormatter(asset, decimals, numberFormat, options);
}
