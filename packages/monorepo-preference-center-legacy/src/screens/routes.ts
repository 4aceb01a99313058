export const PreferenceCenterRoutes = {
  BundleSelectScreen: 'BundleSelectScreen',
  PreferencesScreen: 'PreferencesScreen',
} as const;
