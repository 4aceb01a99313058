/** On a phone, a screen has the whole window. */
export function usePageColour(): void {}
