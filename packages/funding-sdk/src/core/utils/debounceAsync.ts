/** All calls until a pause of `waitMs` share one call of `run`, with the last arguments. */
export function debounceAsync<Args extends unknown[], Result>(
  run: (...args: Args) => Promise<Result>,
  waitMs: number,
): (...args: Args) => Promise<Result> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  let batch: Promise<Result> | undefined;
  let close: (args: Args) => void;
  return (...args) => {
    clearTimeout(timer);
    batch ??= new Promise<Args>((resolve) => {
      close = resolve;
    }).then((latest) => run(...latest));
    timer = setTimeout(() => {
      batch = undefined;
      close(args);
    }, waitMs);
    return batch;
  };
}
