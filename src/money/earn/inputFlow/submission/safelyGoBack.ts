/**
 * Goes back only where the navigation says that it can.
 */
interface Navigation {
  canGoBack: () => boolean;
  goBack: () => void;
}

export function safelyGoBack(navigation: Navigation): void {
  if (navigation.canGoBack()) navigation.goBack();
}
