/** Leaves the current route and then opens the next: a phone shows no sheet while one is leaving. */
export function closeThen(navigation: { goBack: () => void }, open: () => void): void {
  navigation.goBack();
  setTimeout(open, 0);
}
