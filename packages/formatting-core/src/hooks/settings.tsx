import { localeSelector, numberFormatSettingSelector, quoteSelector } from '@frontend/app-core';
import { useDeviceClock } from '@frontend/device-locale';
import { getDateFormattingLocale, isNumberFormatSetting } from '@frontend/monorepo-intl-legacy';
import { createContext, type ReactNode, useContext, useEffect } from 'react';
import { useSelector } from 'react-redux';
import { DEFAULT_OBSCURE_MASK, setSystemLocale } from '../core';
import { type MarketCache, MarketCacheContext } from './marketCache';

export interface FormattingSettings {
  numberFormat: string;
  /** The asset in which the app shows values. */
  displayCurrency: string;
  defaultObscureMask: string;
  /** While the customer hides their balances. */
  hidesOwnAmounts: boolean;
  language: string;
  dateFormat: string;
  timeZone?: string;
  /** Missing where the device does not tell; the date format then decides. */
  hour12?: boolean;
}

/** What a component reads that is shown outside the app, such as one in the catalogue. */
const SettingsContext = createContext<FormattingSettings>({
  numberFormat: 'en-US',
  displayCurrency: 'USD',
  defaultObscureMask: DEFAULT_OBSCURE_MASK,
  hidesOwnAmounts: false,
  language: 'en-US',
  dateFormat: 'en-US',
});

export const useFormattingSettings = (): FormattingSettings => useContext(SettingsContext);

interface FormattingSettingsProviderProps {
  /** Where the precision of a currency pair is found that the pair list lacks. */
  markets?: MarketCache;
  hidesOwnAmounts?: boolean;
  children: ReactNode;
}

export function FormattingSettingsProvider({
  markets,
  hidesOwnAmounts = false,
  children,
}: FormattingSettingsProviderProps) {
  const language = useSelector(localeSelector);
  const numberFormat = useSelector(numberFormatSettingSelector);
  const displayCurrency = useSelector(quoteSelector);
  const { timeZone, hour12 } = useDeviceClock();
  const regionalLocale = getDateFormattingLocale(language);

  useEffect(() => setSystemLocale(regionalLocale), [regionalLocale]);

  const settings: FormattingSettings = {
    numberFormat:
      isNumberFormatSetting(numberFormat) && numberFormat !== 'system'
        ? numberFormat
        : regionalLocale,
    displayCurrency,
    defaultObscureMask: DEFAULT_OBSCURE_MASK,
    hidesOwnAmounts,
    language,
    dateFormat: regionalLocale,
    timeZone,
    hour12,
  };
  return (
    <SettingsContext value={settings}>
      <MarketCacheContext value={markets}>{children}</MarketCacheContext>
    </SettingsContext>
  );
}
