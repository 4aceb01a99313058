/** Draws the pictures that `app.json` names into `assets/`. Run it as `drawLogos.ts` is run. */
import { join } from 'node:path';
import { chromium } from '@playwright/test';
// By its path, since the package as a whole only loads inside the app.
import { darkPalette, lightPalette } from '../../design-system-core/src/tokens/palette';
import { VORLAN_SIGN } from './signs';

interface Picture {
  color: string;
  /** How much of the side the sign's square takes. */
  share: number;
  ground?: string;
  size?: number;
  rounded?: boolean;
}

const WHITE = '#FFFFFF';

const pictures: Record<string, Picture> = {
  icon: { color: WHITE, ground: lightPalette.brand, share: 0.68 },
  'icon-dark': { color: darkPalette.brand, ground: darkPalette.mainBackground, share: 0.68 },
  'icon-tinted': { color: WHITE, ground: '#000000', share: 0.68 },
  // Android's launchers may cut away all but a circle of 61% of the side.
  'adaptive-icon': { color: WHITE, share: 0.44 },
  'notification-icon': { color: WHITE, share: 1, size: 96 },
  splash: { color: lightPalette.brand, share: 1, size: 512 },
  'splash-dark': { color: darkPalette.brand, share: 1, size: 512 },
  favicon: { color: WHITE, ground: lightPalette.brand, share: 0.8, size: 48, rounded: true },
};

// The sign is heavy at its top, so it stands a little below the middle.
const toSvg = ({ color, share, ground = 'none', size = 1024, rounded }: Picture) => `
  <svg width="${size}" height="${size}" viewBox="-12 -12 24 24">
    <rect x="-12" y="-12" width="24" height="24" rx="${rounded ? 5 : 0}" fill="${ground}" />
    <path d="${VORLAN_SIGN}" fill="${color}" transform="scale(${share}) translate(-12 -11.6)" />
  </svg>`;

async function drawAppIcons() {
  const browser = await chromium.launch({
    executablePath: process.env.CHROMIUM,
    args: ['--no-sandbox'],
  });
  const page = await browser.newPage();
  for (const [name, picture] of Object.entries(pictures)) {
    await page.setContent(toSvg(picture));
    const path = join(__dirname, `../../../assets/${name}.png`);
    await page.locator('svg').screenshot({ path, omitBackground: true });
  }
  await browser.close();
}

void drawAppIcons();
