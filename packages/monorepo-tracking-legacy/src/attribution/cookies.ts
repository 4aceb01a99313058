/** The phone app has no web cookies. */
export const getCookie = (_name: string): string | undefined => undefined;
