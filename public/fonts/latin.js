// The Latin part of each font, so that it is there when the app draws its first text. The same as
// in packages/design-system-core/src/fonts/latin.ts.
for (const [family, file] of Object.entries({
  'Vorlan-Product-400': '/fonts/Inter_400Regular.latin.woff2',
  'Vorlan-Product-500': '/fonts/Inter_500Medium.latin.woff2',
  'Vorlan-Product-600': '/fonts/Inter_600SemiBold.latin.woff2',
  'Vorlan-Brand-600': '/fonts/Manrope_600SemiBold.latin.woff2',
  'Vorlan-Brand': '/fonts/Manrope_600SemiBold.latin.woff2',
  'Vorlan Brand': '/fonts/Manrope_600SemiBold.latin.woff2',
})) {
  const font = new FontFace(family, `url("${file}")`, {
    unicodeRange:
      'U+0-17F,U+3A3,U+E3F,U+2000-206F,U+20A0-20C0,U+2122,U+2190-2199,U+2212,U+2248,U+2264-2265,U+FFFD',
  });
  document.fonts.add(font);
  font.load().catch(() => {});
}
