/** A browser has none. */
export const getAdvertisingId = async (): Promise<string | null> => null;
