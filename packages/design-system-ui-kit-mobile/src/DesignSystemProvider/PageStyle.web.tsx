import { type ColorThemeName, readColor } from '@frontend/design-system-core';

/** The page behind the app, its scroll bars, and the ring around what the keyboard has reached. */
export function PageStyle({ colorTheme }: { colorTheme: ColorThemeName }) {
  const background = readColor('BG', colorTheme, 'main-bg');
  const focus = readColor('TYPE&ICONS', colorTheme, 'brand');
  const scheme = colorTheme.endsWith('dark') ? 'dark' : 'light';
  return (
    <style>{`
      :root { color-scheme: ${scheme}; background: ${background}; }
      body { background: ${background}; -webkit-font-smoothing: antialiased; }
      :focus { outline: none; }
      :focus-visible { outline: 2px solid ${focus}; outline-offset: 2px; }
      [role="dialog"]:focus-visible, input:focus-visible, textarea:focus-visible { outline: none; }
    `}</style>
  );
}
