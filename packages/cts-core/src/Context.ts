export interface FallbackValues {
  /** The product on whose behalf trades are made, such as "perpetuals". */
  feature?: string;
}

let fallbackValues: FallbackValues | undefined;

/** A screen sets them while it is shown, and takes them back when it goes. */
export function setFallbackValues(values: FallbackValues | undefined): void {
  fallbackValues = values;
}

/** The metadata of a quote request, with the fallbacks where it says nothing itself. */
export const withFallbackValues = <Values extends FallbackValues>(values: Values): Values => ({
  ...values,
  feature: values.feature ?? fallbackValues?.feature,
});
