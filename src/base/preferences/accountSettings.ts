/*
 * Maps each setting's key to the selector that reads it, the action creator that changes it and a
 * check of whether a value is offered.
 */
import {
  numberFormatSettingSelector,
  quoteSelector,
  setNumberFormatSetting,
  setQuote,
} from '@frontend/app-core';
import { isNumberFormatSetting } from '@frontend/monorepo-intl-legacy';

/** Choices that the account keeps, and that the app has for visitors too. */
export const accountSettings = {
  'global.display_currency': {
    selector: quoteSelector,
    toAction: setQuote,
    isOffered: (_currency: string) => true,
  },
  'global.numbers_format': {
    selector: numberFormatSettingSelector,
    toAction: setNumberFormatSetting,
    isOffered: isNumberFormatSetting,
  },
};

export type AccountSetting = keyof typeof accountSettings;

/**
 * Object.keys is typed as giving plain strings, hence the cast.
 */
export const accountSettingNames = Object.keys(accountSettings) as AccountSetting[];
