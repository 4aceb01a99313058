/** "system" follows the language and the device; the others are named after a locale they suit. */
export const AVAILABLE_NUMBER_FORMAT_SETTINGS = [
  'system',
  'en-US',
  'de-DE',
  'fr-FR',
  'de-CH',
  'en-IN',
] as const;

export type NumberFormatSetting = (typeof AVAILABLE_NUMBER_FORMAT_SETTINGS)[number];

/** Shown through `t`: the examples have no translation and come back as they are. */
export const AVAILABLE_NUMBER_FORMAT_SETTINGS_LABELS: Record<NumberFormatSetting, string> = {
  system: 'intl.numberFormat.system',
  'en-US': '1,234,567.89',
  'de-DE': '1.234.567,89',
  'fr-FR': '1 234 567,89',
  'de-CH': '1’234’567.89',
  'en-IN': '12,34,567.89',
};

export const isNumberFormatSetting = (setting: string): setting is NumberFormatSetting =>
  AVAILABLE_NUMBER_FORMAT_SETTINGS.some((available) => available === setting);
