type Version = readonly [major: number, minor: number, patch: number];

/**
 * Reads the first group of one to three numbers in a text: "v7.10-beta" is 7.10.0. A text without
 * digits has no version.
 */
export function coerceVersion(text: string): Version | undefined {
  const match = /(\d+)(?:\.(\d+))?(?:\.(\d+))?/.exec(text);
  return match ? [Number(match[1]), Number(match[2] ?? 0), Number(match[3] ?? 0)] : undefined;
}

export function isVersionAtLeast(version: Version, minimum: Version): boolean {
  const difference = version.map((part, index) => part - (minimum[index] ?? 0)).find(Boolean);
  return (difference ?? 0) >= 0;
}
