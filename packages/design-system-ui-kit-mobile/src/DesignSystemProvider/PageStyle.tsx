import type { ColorThemeName } from '@frontend/design-system-core';

/** Only a browser has a page around the app. */
export const PageStyle = (_props: { colorTheme: ColorThemeName }) => null;
