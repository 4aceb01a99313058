interface DemoModeSwitches {
  isEditor?: boolean;
  isDev?: boolean;
}

/** Content editors and developers see unpublished content, and every change at once. */
export function useCmsDemoMode({ isEditor = false, isDev = false }: DemoModeSwitches) {
  const isDemoMode = isEditor || isDev;
  return { isDemoMode, draftFilter: isDemoMode ? 'show-drafts' : 'hide-drafts' } as const;
}
