const mocks = new Map<string, unknown>();

/** Test mocks stand under the flag's own key and win over every live value. */
export const getMockedFlag = (key: string): unknown => mocks.get(key);

export function setMockedFlags(flags: Partial<DeclaredFlags>): void {
  for (const [key, value] of Object.entries(flags)) mocks.set(key, value);
}

export const clearMockedFlags = (): void => mocks.clear();
