interface SymbolPrefix {
  /** In upper case. */
  prefix: string;
  ignoreCase?: boolean;
}

export interface SymbolWrapper {
  isSymbol: (value: unknown) => boolean;
  toSymbol: (text: string) => string;
  /** Nothing for a symbol of another kind of market. */
  fromSymbol: (text: string) => string | undefined;
}

/** Markets of all kinds share one space of symbols; a prefix tells every kind but plain spot. */
export function createSymbolWrapper({ prefix, ignoreCase = false }: SymbolPrefix): SymbolWrapper {
  const made = new Map<string, string>();
  const isSymbol = (value: unknown) =>
    typeof value === 'string' && (ignoreCase ? value.toUpperCase() : value).startsWith(prefix);

  return {
    isSymbol,
    toSymbol(text) {
      const known = made.get(text);
      if (known !== undefined) return known;
      const symbol = text.startsWith(prefix) ? text : prefix + text;
      made.set(text, symbol);
      return symbol;
    },
    fromSymbol: (text) => (isSymbol(text) ? text.slice(prefix.length) : undefined),
  };
}

export const {
  isSymbol: isTokenizedEquitiesSymbol,
  toSymbol: toTokenizedEquitiesSymbol,
  fromSymbol: fromTokenizedEquitiesSymbol,
} = createSymbolWrapper({ prefix: 'HOLDEX_', ignoreCase: true });

export const {
  isSymbol: isAscendoSymbol,
  toSymbol: toAscendoSymbol,
  fromSymbol: fromAscendoSymbol,
} = createSymbolWrapper({ prefix: 'ASCENDO_' });

export const {
  isSymbol: isEquitiesSymbol,
  toSymbol: toEquitiesSymbol,
  fromSymbol: fromEquitiesSymbol,
} = createSymbolWrapper({ prefix: 'EQ_' });

export const {
  isSymbol: isFcmFuturesSymbol,
  toSymbol: toFcmFuturesSymbol,
  fromSymbol: fromFcmFuturesSymbol,
} = createSymbolWrapper({ prefix: 'FCM_' });

export const {
  isSymbol: isSyntheticsSymbol,
  toSymbol: toSyntheticsSymbol,
  fromSymbol: fromSyntheticsSymbol,
} = createSymbolWrapper({ prefix: 'SYNTHETICS_' });
