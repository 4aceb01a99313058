/** Each name shows what it makes of 1,500 US dollars, and of an amount of a coin. */
export enum AmountFormatPreset {
  '$1.5K | 0.2002 ETH',
  '$1,500 | 0.2002 ETH',
  '$1,500 | 0.2002002 ETH',
  '1,500 USD | 0.2002 ETH',
  '1,500 USD | 0.2002002 ETH',
  '$1,500.00 | 0.20020 ETH',
  '1,500.00 USD | 0.20020 ETH',
  '$1,500.00 | 0.2002002000 ETH',
  '1,500.00 USD | 0.2002002000 ETH',
}
