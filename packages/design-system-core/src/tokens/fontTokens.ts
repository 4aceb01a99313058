import { recordOf } from './recordOf';
import type { TextThemeName } from './themes';

export type FontFamily = 'Vorlan-Product' | 'Vorlan-Mono' | 'Vorlan-Brand';

export interface FontEntry {
  family: FontFamily;
  size: number;
  weight: number;
}

const font = (family: FontFamily, size: number, weight: number): FontEntry => ({
  family,
  size,
  weight,
});

function createFonts(headingFamily: FontFamily) {
  const heading = (size: number) => font(headingFamily, size, 600);
  const editorial = (size: number) => font('Vorlan-Brand', size, 600);
  const product = (size: number, weight: number) => font('Vorlan-Product', size, weight);
  const mono = (size: number, weight: number) => font('Vorlan-Mono', size, weight);
  return {
    heroNumber: product(56, 600),
    heading1: heading(48),
    heading2: heading(36),
    heading3: heading(28),
    heading4: heading(24),
    heading5: heading(20),
    heading6: heading(18),
    editorial1: editorial(48),
    editorial2: editorial(36),
    editorial3: editorial(28),
    editorial4: editorial(24),
    editorial5: editorial(20),
    body1: product(16, 400),
    body2: product(14, 400),
    body3: product(13, 400),
    body4: product(11, 400),
    label1: product(16, 600),
    label2: product(14, 600),
    label3: product(13, 600),
    value1: product(16, 500),
    value2: product(14, 500),
    value3: product(13, 500),
    caption1: product(12, 600),
    caption2: product(11, 600),
    bodyMono1: mono(16, 400),
    bodyMono2: mono(14, 400),
    bodyMono3: mono(13, 400),
    labelMono1: mono(16, 600),
    labelMono2: mono(14, 600),
    labelMono3: mono(13, 600),
  };
}

export type FontTokens = ReturnType<typeof createFonts>;
/** The name of a text style. */
export type TextType = keyof FontTokens | 'label4';

/** Marketing pages and the redesign set their headings in the brand's face. */
const speaksAsBrand = (theme: TextThemeName) =>
  theme.startsWith('marketing') || theme === 'trade-fe';

const productFonts = createFonts('Vorlan-Product');
const brandFonts = createFonts('Vorlan-Brand');

export const fontsOf = (theme: TextThemeName): FontTokens =>
  speaksAsBrand(theme) ? brandFonts : productFonts;

const buttonLabels = {
  xxs: 'label3',
  xs: 'label3',
  sm: 'label2',
  md: 'label2',
  lg: 'label1',
  xl: 'label1',
  xxl: 'label1',
} as const;

export type ButtonSize = keyof typeof buttonLabels;
export const BUTTON_SIZES = Object.keys(buttonLabels) as ButtonSize[];

/** The text type of a button's label, by the button's size. */
export const buttonFonts = recordOf(BUTTON_SIZES, (size): { horizontal: TextType } => ({
  horizontal: buttonLabels[size],
}));
