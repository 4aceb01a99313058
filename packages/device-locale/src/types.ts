export interface DeviceLocale {
  languageTag: string;
  languageCode: string | null;
  regionCode: string | null;
}

/** What is missing is left to the date format. */
export interface DeviceClock {
  timeZone?: string;
  hour12?: boolean;
}
