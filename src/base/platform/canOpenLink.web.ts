/** A browser can't tell which apps are installed, so it vouches only for pages. */
export const canOpenLink = async (url: string): Promise<boolean> => /^https?:/.test(url);
