import { getAdvertisingId as readAdvertisingId } from 'expo-tracking-transparency';

/** Null where the customer has not allowed it to be read; it never asks. */
export const getAdvertisingId = async (): Promise<string | null> => readAdvertisingId();
