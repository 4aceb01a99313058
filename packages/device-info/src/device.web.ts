/** The first that fits: an Android names Linux too, and an iPhone Mac OS. */
const SYSTEMS = [
  ['iOS', /(?:iPhone|iPad|iPod).*? OS ([\d_]+)/],
  ['Android', /Android ([\d.]+)/],
  ['Windows', /Windows NT ([\d.]+)/],
  ['macOS', /Mac OS X ([\d_.]+)/],
  ['Chrome OS', /CrOS \S+ ([\d.]+)/],
  ['Linux', /Linux()/],
] as const;

/**
 * Goes down the list and stops at the first pattern that matches; a user agent that fits none
 * gives two empty strings, not null.
 */
export function readSystem(userAgent: string): { name: string; version: string } {
  for (const [name, pattern] of SYSTEMS) {
    // Undefined means no match. The empty group of the Linux pattern yields '' instead, so Linux
    // is returned without a version, while "18_2" becomes "18.2".
    const version = pattern.exec(userAgent)?.[1];
    if (version !== undefined) return { name, version: version.replaceAll('_', '.') };
  }
  return { name: '', version: '' };
}

/**
 * Without a `navigator` the empty object keeps the import from throwing: the user agent is '' and
 * the memory stays undefined.
 */
const { userAgent = '', deviceMemory }: { userAgent?: string; deviceMemory?: number } =
  globalThis.navigator ?? {};
const system = readSystem(userAgent);

export const brand = null;
export const isDevice = true;
export const manufacturer = /iPhone|iPad|iPod|Macintosh/.test(userAgent) ? 'Apple' : null;
export const modelName = /iPhone|iPad|iPod|Macintosh/.exec(userAgent)?.[0] ?? null;
export const osName = system.name;
export const osVersion = system.version;
export const platformApiLevel = null;
/** Browsers that tell it do so in gigabytes. */
export const totalMemory = deviceMemory === undefined ? null : deviceMemory * 1024 ** 3;
