/** Stands in a row until its screen is written. The last one to go takes this file along. */
export const unbuilt = async () => (await import('../../screens/General')).useNotSupportedScreen;
