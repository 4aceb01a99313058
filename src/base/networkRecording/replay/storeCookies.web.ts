/** A browser keeps cookies to itself, so a recording made in one holds none. */
export async function storeCookies(
  _url: string,
  _header: string,
  _recordedAt: string,
): Promise<void> {}
