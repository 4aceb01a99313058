const twoDigits = (value: number) => String(value).padStart(2, '0');

/** From then until now: "01:05", or "01:00:00" from the first hour on. */
export function formattedCallDuration(startedAtMs: number): string {
  const seconds = Math.floor((Date.now() - startedAtMs) / 1000);
  const hours = Math.floor(seconds / 3600);
  const rest = [Math.floor((seconds % 3600) / 60), seconds % 60];
  return (hours === 0 ? rest : [hours, ...rest]).map(twoDigits).join(':');
}
