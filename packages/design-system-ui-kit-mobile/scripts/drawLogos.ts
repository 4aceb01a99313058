/**
 * Draws the brand logos: `npx tsx packages/design-system-ui-kit-mobile/scripts/drawLogos.ts`, with
 * CHROMIUM set to the browser's path unless Playwright has one of its own.
 */
import { readFileSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { chromium } from '@playwright/test';
import { ASCENDO_SIGN, VORLAN_SIGN } from './signs';

const vorlan = (product = '') => ({ sign: VORLAN_SIGN, name: 'Vorlan', product });

const logos = {
  consumer: { sign: VORLAN_SIGN, name: '', product: '' },
  vorlan: vorlan(),
  pro: vorlan('Pro'),
  nft: vorlan('NFT'),
  wallet: vorlan('Wallet'),
  desktop: vorlan('Desktop'),
  custody: vorlan('Custody'),
  institutions: vorlan('Institutions'),
  otc: vorlan('OTC'),
  ascendo: { sign: ASCENDO_SIGN, name: 'Ascendo', product: '' },
};

const root = join(__dirname, '../../..');
const font = (file: string) =>
  readFileSync(join(root, 'node_modules/@expo-google-fonts/manrope', file)).toString('base64');

async function drawLogos() {
  const browser = await chromium.launch({
    executablePath: process.env.CHROMIUM,
    args: ['--no-sandbox'],
  });
  const page = await browser.newPage();
  await page.setContent(`<style>
    @font-face { font-family: Name; src: url(data:font/ttf;base64,${font('700Bold/Manrope_700Bold.ttf')}) }
    @font-face { font-family: Product; src: url(data:font/ttf;base64,${font('500Medium/Manrope_500Medium.ttf')}) }
  </style><p style="font-family: Name">a</p><p style="font-family: Product">a</p>`);
  await page.evaluate(() => document.fonts.ready);
  for (const [logo, parts] of Object.entries(logos)) {
    const { data, aspectRatio } = await page.evaluate(({ sign, name, product }) => {
      const height = 144;
      const gap = height * 0.2;
      const canvas = document.createElement('canvas');
      const context = canvas.getContext('2d');
      if (!context) throw new Error('No canvas');
      const words = [];
      let width = height;
      for (const [family, text] of [
        ['Name', name],
        ['Product', product],
      ]) {
        const font = `${height * 0.74}px ${family}`;
        context.font = font;
        if (!text) continue;
        words.push({ font, text, x: width + gap / 2 });
        width += context.measureText(text).width + gap;
      }
      canvas.width = Math.ceil(width);
      canvas.height = height;
      for (const { font, text, x } of words) {
        context.font = font;
        context.fillText(text, x, height * 0.76);
      }
      context.scale(height / 24, height / 24);
      context.fill(new Path2D(sign));
      return {
        data: canvas.toDataURL('image/webp', 0.9).replace(/^.*,/, ''),
        aspectRatio: canvas.width / height,
      };
    }, parts);
    const file = join(__dirname, `../src/Brand/logos/logo-${logo}.webp`);
    writeFileSync(file, Buffer.from(data, 'base64'));
    process.stdout.write(`${logo}: ${aspectRatio.toFixed(2)}\n`);
  }
  await browser.close();
}

void drawLogos();
