/** Longer than a sheet takes to slide away. */
const LEAVING_MS = 700;

let latest: { from: unknown; gone: Promise<void> } | undefined;

/**
 * What an iPhone opens while a sheet slides away leaves with it, unless both are of one navigator:
 * its own windows, such as the browser, a service's screens and the share sheet, and other sheets.
 */
export const getLeavingSheet = (navigator?: string): Promise<void> | undefined =>
  latest?.from === navigator && navigator ? undefined : latest?.gone;

/** Gives what to call if the sheet stays after all. */
export function noteLeavingSheet(from: string | undefined): () => void {
  const gone = new Promise<void>((resolve) => setTimeout(resolve, LEAVING_MS));
  const current = { from, gone };
  latest = current;
  const forget = () => {
    if (latest === current) latest = undefined;
  };
  void gone.then(forget);
  return forget;
}
